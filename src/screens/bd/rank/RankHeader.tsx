import { StyleSheet, View } from 'react-native';

import { Trend } from '@/components/decor/Trend';
import { RankPlace } from '@/components/rank/RankPlace';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { thousandsCounter } from '@/core/format/number';
import { ws } from '@/core/scale';

interface RankTrendProps {
  /** Places lost: below 0 is a rise. */
  trend: number;
  /** Of the figure and the arrow, whose own colours can't be read on a light ground. */
  color?: string;
}

/** How many places a row has moved, in brackets; nothing for one that stayed. */
export function RankTrend({ trend, color }: RankTrendProps) {
  if (!trend) return null;
  const textColor = color ?? styleConfig.text.color.$default;
  return (
    <View style={styles.trend}>
      <Text size={10} color={textColor}>
        (
      </Text>
      <Trend
        arrowLast
        direction={trend < 0 ? 'up' : 'down'}
        arrowSize={ws(12)}
        textSize={12}
        color={color}
        textColor={textColor}
      >
        {Math.abs(trend)}
      </Trend>
      <Text size={10} color={textColor}>
        )
      </Text>
    </View>
  );
}

interface RankHeaderProps {
  index: number;
  trend?: number;
  title?: string;
  /** Shown at the right end. */
  score?: number | string;
  placeWidth: number;
}

/** The line above a ranked build or secret-skill set. */
export function RankHeader({ index, trend = 0, title, score, placeWidth }: RankHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={[styles.place, { width: placeWidth }]}>
        <RankPlace shape="rhombus" place={index + 1} />
        <RankTrend trend={trend} />
      </View>
      <Text.Main size={13} numberOfLines={1} style={styles.title}>
        {title}
      </Text.Main>
      {score !== undefined && (
        <Text size={10} style={styles.score}>
          {thousandsCounter(score)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  trend: { flexDirection: 'row', alignItems: 'center', gap: ws(5) },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: ws(15) },
  place: { flexDirection: 'row', alignItems: 'center', gap: ws(10), paddingLeft: ws(2) },
  title: { flex: 1 },
  score: { width: ws(96), textAlign: 'center' },
});
