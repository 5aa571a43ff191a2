/*
 * A menu button that dispatches React Navigation's open-drawer action, so it needs a drawer
 * navigator above it to have an effect.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { MenuIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/**
 * Extends the touch area past the icon, less so below it. Unlike the icon's size, these lengths
 * are not scaled.
 */
const hitSlop = { top: 20, left: 20, right: 20, bottom: 10 };

/** Opens the side drawer. */
export function DrawerTrigger({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  return (
    <Pressable
      aria-label="菜单"
      accessibilityRole="button"
      hitSlop={hitSlop}
      onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      style={style}
    >
      <MenuIcon size={ws(28)} color={styleConfig.tabBar.$defaultColor} />
    </Pressable>
  );
}
