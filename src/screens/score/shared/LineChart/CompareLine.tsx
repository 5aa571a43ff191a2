import { StyleSheet, View } from 'react-native';

import { Trend } from '@/components/decor/Trend';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { periodCompare, type LineChartData } from './series';

interface CompareLineProps {
  label: string;
  data: LineChartData;
  /** The point that was tapped last; -1 for none. */
  index: number;
}

const { $light } = styleConfig.text.color;

/** Above a chart: how the chosen point compares with the one before it. */
export function CompareLine({ label, data, index }: CompareLineProps) {
  const { direction, compareStr } = periodCompare(data, index);
  return (
    <View testID="chart-compare" style={styles.row}>
      <Text.Secondary size={11}>{label}</Text.Secondary>
      <Trend
        direction={direction}
        color={direction === 'down' ? styleConfig.color.$fail : $light}
        textColor={$light}
      >
        {compareStr}
      </Trend>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(4),
    height: ws(34),
  },
});
