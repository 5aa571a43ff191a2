import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchIcon } from '@/components/icons/marks';
import type { TabBarProps } from '@/components/TabView/Container';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { encyclopediaTabs, type TabKey } from '../encyclopediaTabs';

interface SearchEntry {
  /** The search that the magnifier opens. */
  searches: TabKey;
  hideSearch?: boolean;
}

/** Holds a list's pickers. */
export function FilterBar({ children, ...search }: SearchEntry & { children: ReactNode }) {
  return (
    <View style={styles.bar}>
      <View style={styles.pickers}>{children}</View>
      <SearchButton {...search} />
    </View>
  );
}

export function SubTabBar({ pager, ...search }: SearchEntry & { pager: TabBarProps }) {
  return (
    <View style={[styles.bar, styles.dark]}>
      <MaterialTabBar
        {...pager}
        scrollEnabled
        activeColor={styleConfig.text.color.$light}
        inactiveColor={styleConfig.text.color.$secondary}
        labelStyle={styles.label}
        tabStyle={styles.tab}
        indicatorStyle={styles.indicator}
        renderIndicator={() => <View style={styles.underline} />}
      />
      <SearchButton {...search} />
    </View>
  );
}

function SearchButton({ searches, hideSearch }: SearchEntry) {
  const navigation = useRootNavigation();
  if (hideSearch) return null;
  const tab = encyclopediaTabs.findIndex(({ key }) => key === searches);
  return (
    <Touchable
      aria-label="搜索"
      hitSlop={10}
      onPress={() => navigation.navigate('encyclopediaSearchScreen', { tab })}
    >
      <SearchIcon size={ws(21)} color={styleConfig.icon.$defaultColor} />
    </Touchable>
  );
}

const HEIGHT = ws(36);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: styleConfig.$appPaddingX,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: styleConfig.border.$thinColor,
  },
  pickers: { flex: 1, height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: ws(18) },
  dark: { paddingLeft: ws(4), backgroundColor: styleConfig.background.$dark },
  tab: { minWidth: ws(88), height: HEIGHT, paddingHorizontal: ws(14) },
  label: { fontSize: ws(14) },
  indicator: { height: ws(1.5), paddingHorizontal: ws(14) },
  underline: { flex: 1, alignSelf: 'stretch', backgroundColor: styleConfig.text.color.$light },
});
