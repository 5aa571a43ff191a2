import { DrawerActions, useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';

import { MenuIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

const hitSlop = { top: 20, left: 20, right: 20, bottom: 10 };

export function DrawerTrigger({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label="菜单"
      hitSlop={hitSlop}
      onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      style={style}
    >
      <MenuIcon size={ws(28)} color={styleConfig.tabBar.$defaultColor} />
    </Touchable>
  );
}
