import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export interface RankColumn<Item> {
  name: string;
  /** Without it the column shares the width that the others leave. */
  w?: number;
  align: keyof typeof ALIGN;
  render: (item: Item, index: number) => ReactNode;
}

export const ROW_HEIGHT = ws(50);
/** The player's own row under a board looks like any row after the third. */
export const OWN_ROW_INDEX = 9999;
export const OWN_ROW_GROUND = '#070605';

const ALIGN = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;
const TOP_ROW_COLORS = ['#B5A17B', '#918162', '#4E4031'];

const cellStyle = <Item,>({ w, align }: RankColumn<Item>): ViewStyle => ({
  alignItems: ALIGN[align],
  ...(w === undefined ? { flex: 1 } : { width: w }),
});

interface RowProps<Item> {
  cols: RankColumn<Item>[];
  /** Between the cells. */
  space?: number;
}

interface RowHeaderProps<Item> extends RowProps<Item> {
  style?: StyleProp<ViewStyle>;
  thStyle?: StyleProp<TextStyle>;
}

export function RowHeader<Item>({ cols, space = ws(12), style, thStyle }: RowHeaderProps<Item>) {
  return (
    <View style={[styles.row, styles.header, { gap: space }, style]}>
      {cols.map((column) => (
        <View key={column.name} style={cellStyle(column)}>
          <Text.LabelDark textSize="xs" style={[styles.heading, thStyle]}>
            {column.name}
          </Text.LabelDark>
        </View>
      ))}
    </View>
  );
}

interface RowItemProps<Item> extends RowProps<Item> {
  item: Item;
  index: number;
  backgroundColor?: string;
}

export function RowItem<Item>({
  item,
  index,
  cols,
  space = ws(12),
  backgroundColor = TOP_ROW_COLORS[index] ?? styleConfig.background.$dark,
}: RowItemProps<Item>) {
  return (
    <View
      testID={index === OWN_ROW_INDEX ? 'own-rank' : 'rank-row'}
      style={[
        styles.row,
        { height: ROW_HEIGHT, gap: space, backgroundColor },
        index >= TOP_ROW_COLORS.length && styles.divided,
      ]}
    >
      {cols.map((column) => (
        <View key={column.name} style={cellStyle(column)}>
          {column.render(item, index)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: styleConfig.$appPaddingX },
  header: {
    backgroundColor: styleConfig.background.$defaultColor,
    borderBottomWidth: ws(0.67),
    borderBottomColor: '#2A231D',
  },
  heading: { lineHeight: ws(26) },
  divided: { borderTopWidth: ws(0.33), borderTopColor: styleConfig.dividerColor.$default },
});
