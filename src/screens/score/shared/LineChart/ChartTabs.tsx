import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface ChartTabsProps<Tab extends string> {
  tabs: readonly Tab[];
  chosen: Tab;
  onChoose?: (tab: Tab) => void;
  renderTab: (tab: Tab) => ReactNode;
}

/** Buttons of equal width that choose a chart's series. */
export function ChartTabs<Tab extends string>({
  tabs,
  chosen,
  onChoose,
  renderTab,
}: ChartTabsProps<Tab>) {
  return (
    <View style={styles.row}>
      {tabs.map((tab) => (
        <Touchable
          key={tab}
          isOn={tab === chosen}
          onPress={() => onChoose?.(tab)}
          style={[styles.tab, tab === chosen && styles.chosen]}
        >
          {renderTab(tab)}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: ws(9),
    borderWidth: ws(0.33),
    borderColor: '#5B4E41',
  },
  chosen: { backgroundColor: '#1B1713' },
});
