import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { MaterialTabBar, type MaterialTabBarProps } from './MaterialTabBar';

interface DTabBarProps extends MaterialTabBarProps {
  /** With the line below. */
  height?: number;
}

export const D_TAB_BAR_HEIGHT = ws(48);
const LINE = ws(0.5);

const renderIndicator = () => (
  <DFastImage
    source={images['achievement/achievement-tab-indicator'].source}
    resizeMode="stretch"
    style={styles.picture}
  />
);

/** Tabs of equal width in large letters, with an ornament under the chosen one. */
export function DTabBar({
  height = D_TAB_BAR_HEIGHT,
  labelStyle,
  tabStyle,
  containerStyle,
  ...bar
}: DTabBarProps) {
  return (
    <MaterialTabBar
      activeColor={styleConfig.text.color.$light}
      inactiveColor={styleConfig.text.color.$dark}
      renderIndicator={renderIndicator}
      indicatorStyle={styles.indicator}
      {...bar}
      labelStyle={[styles.label, labelStyle]}
      tabStyle={[{ height: height - LINE }, tabStyle]}
      containerStyle={[styles.bar, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: LINE,
    borderBottomColor: styleConfig.border.$darkColor,
    backgroundColor: styleConfig.background.$defaultColor,
  },
  label: { fontSize: ws(18) },
  indicator: { bottom: ws(0.33), height: ws(4.33) },
  picture: { width: ws(43), height: ws(4.33) },
});
