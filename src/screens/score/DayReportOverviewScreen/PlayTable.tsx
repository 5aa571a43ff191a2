import { StyleSheet, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { Empty } from '@/components/status/Empty';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { numFormat } from '@/core/format/number';
import { secondFormat } from '@/core/format/time';
import type { DailyChallengeItem, DailyChallengeReport } from '@/core/records/reports';
import { ws } from '@/core/scale';

const GAMEPLAY: Record<number, string | undefined> = {
  1: '副本',
  2: '挑战秘境',
  3: '挑战魔王',
  4: '圣迹战歌',
};

interface Column {
  title: string;
  align: 'left' | 'center' | 'right';
  cell: (item: DailyChallengeItem) => string | number | undefined;
}

const COLUMNS: Column[] = [
  { title: '玩法', align: 'left', cell: (item) => GAMEPLAY[item.gameplayType] },
  { title: '次数', align: 'center', cell: (item) => item.times ?? 0 },
  { title: '最短时间', align: 'center', cell: (item) => secondFormat(item.minTime ?? 0) },
  { title: '累计伤害', align: 'center', cell: (item) => numFormat(item.cumulativeDamage ?? 0) },
  { title: '平均伤害', align: 'right', cell: (item) => numFormat(item.averageDamage ?? 0) },
];

/** One row for each kind of play of the day. */
export function PlayTable({ items }: DailyChallengeReport) {
  return (
    <PatternBox patternSize={ws(30)} boxStyle={styles.card}>
      <View style={styles.row}>
        {COLUMNS.map(({ title, align }) => (
          <Text.LabelDark key={title} size={11} textAlign={align} style={styles.cell}>
            {title}
          </Text.LabelDark>
        ))}
      </View>
      {!items?.length && <Empty description="今日暂无玩法记录" />}
      {items?.map((item, index) => (
        <View key={index} testID="play-row" style={[styles.row, styles.ruled]}>
          {COLUMNS.map(({ title, align, cell }) => (
            <Text.Secondary key={title} size={11} textAlign={align} style={styles.cell}>
              {cell(item)}
            </Text.Secondary>
          ))}
        </View>
      ))}
    </PatternBox>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: ws(14), paddingVertical: ws(6), backgroundColor: '#1E1A15' },
  row: { flexDirection: 'row', alignItems: 'center', height: ws(40) },
  ruled: { borderTopWidth: ws(0.33), borderTopColor: styleConfig.border.$darkColor },
  cell: { flex: 1 },
});
