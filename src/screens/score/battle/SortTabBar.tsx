/*
 * Draws the bar above a battle's table: the label of the tab and, as its extra element, a picker
 * for the order. The picker reads and writes the sort type through `SortTypeContext`, so it needs
 * no props from the bar.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';

import { PickerLabel } from '@/components/form/PickerLabel';
import type { TabBarProps } from '@/components/TabView/Container';
import { MaterialTabBar } from '@/components/TabView/MaterialTabBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { HURT_SORT_TYPE_TEXT, SortTypeContext } from './hurtSort';

/**
 * Exported because the page reserves this height in the tab container; the bar's own style uses it
 * too, so both agree.
 */
export const SORT_TAB_BAR_HEIGHT = ws(40);

/**
 * `Object.entries` returns keys as strings. They are turned back into numbers so that an `id` can
 * match `sortType`: "2" would not equal 2.
 */
const OPTIONS = Object.entries(HURT_SORT_TYPE_TEXT).map(([id, text]) => ({ id: Number(id), text }));

/** A battle's only tab, with the sort selector at the other end. */
export function SortTabBar({ bordered, ...bar }: TabBarProps & { bordered?: boolean }) {
  return (
    <MaterialTabBar
      {...bar}
      hideIndicator
      width={ws(92)}
      activeColor={styleConfig.text.color.$dark}
      inactiveColor={styleConfig.text.color.$dark}
      labelStyle={styles.label}
      containerStyle={[styles.bar, bordered && styles.bordered]}
      extra={<SortTypeSelect />}
    />
  );
}

function SortTypeSelect() {
  // On the battle page `updateType` is the state setter, so a choice renders the table and the
  // share picture anew.
  const { sortType, updateType } = use(SortTypeContext);
  return (
    <PickerLabel
      title="排序方式"
      options={OPTIONS}
      valueKey="id"
      labelOf={({ text }) => text}
      value={sortType}
      onChange={updateType}
      textProps={{ textSize: 's' }}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    height: SORT_TAB_BAR_HEIGHT,
    flexDirection: 'row',
    paddingRight: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$defaultColor,
  },
  bordered: { borderBottomWidth: ws(0.67), borderBottomColor: styleConfig.border.$thinColor },
  label: { fontSize: ws(14) },
});
