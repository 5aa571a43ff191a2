import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ArrowLeftIcon } from '@/components/icons/arrows';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';

/** The back button of the navigator's own headers. */
export function HeaderLeft({ style }: { style?: StyleProp<ViewStyle> }) {
  const { navigationGoBack } = useNavigationGoBack();
  return (
    <Touchable
      aria-label="返回"
      hitSlop={7}
      onPress={() => navigationGoBack()}
      style={[styles.area, style]}
    >
      <ArrowLeftIcon size={ws(20)} color={styleConfig.icon.$defaultColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { width: ws(30), height: ws(30), alignItems: 'flex-start', justifyContent: 'center' },
});
