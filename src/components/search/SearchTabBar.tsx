import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import type { TabBarProps } from '@/components/TabView/Container';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export const SEARCH_TAB_BAR_HEIGHT = ws(40);

const renderIndicator = () => (
  <DFastImage
    source={images['achievement/achievement-tab-indicator'].source}
    resizeMode="stretch"
    style={styles.indicatorPicture}
  />
);

/** The tabs over the results of a search. */
export function SearchTabBar(props: TabBarProps) {
  return (
    <MaterialTabBar
      {...props}
      scrollEnabled
      keepActiveTabCentered
      activeColor={styleConfig.text.color.$light}
      inactiveColor={styleConfig.text.color.$dark}
      labelStyle={styles.label}
      tabStyle={styles.tab}
      containerStyle={styles.bar}
      indicatorStyle={styles.indicator}
      renderIndicator={renderIndicator}
    />
  );
}

const styles = StyleSheet.create({
  label: {
    height: SEARCH_TAB_BAR_HEIGHT,
    fontSize: ws(16),
    fontWeight: '400',
    lineHeight: SEARCH_TAB_BAR_HEIGHT,
    textAlign: 'center',
  },
  tab: { paddingHorizontal: ws(14) },
  bar: { borderBottomWidth: ws(0.33), borderBottomColor: styleConfig.border.$darkColor },
  indicator: { height: ws(4.33) },
  indicatorPicture: { width: ws(43), height: ws(4.33) },
});
