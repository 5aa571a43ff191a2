import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { BdActStep } from '@/core/records/contest';
import { ws } from '@/core/scale';

const DOT = ws(20);
const MARGIN = ws(30);
const { $light, $dark, $label } = styleConfig.text.color;

const hasBegun = ({ time }: BdActStep) => dayjs(time).valueOf() <= Date.now();

/** The contest's timeline. A step that has begun lights the track up to the next one. */
export function Steps({ steps }: { steps: BdActStep[] }) {
  if (!steps.length) return null;
  const gaps = steps.length - 1;
  const lit = gaps && Math.min(gaps, steps.filter(hasBegun).length) / gaps;
  return (
    <View style={styles.timeline}>
      <View style={styles.dots}>
        <View style={styles.track}>
          <View testID="lit-track" style={[styles.lit, { width: `${lit * 100}%` }]} />
        </View>
        {steps.map(({ title }) => (
          <DFastImage key={title} source={campaignImages['bdAct/dot'].source} size={DOT} />
        ))}
      </View>
      <View style={styles.labels}>
        {steps.map((step) => (
          <View key={step.title} style={styles.label}>
            <Text size={11} textAlign="center" color={hasBegun(step) ? $light : $dark}>
              {step.title}
            </Text>
            <Text.Primary size={11}>
              {dayjs(step.time).isValid() ? dayjs(step.time).format('M月D日') : '待定'}
            </Text.Primary>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  timeline: { minHeight: ws(102), paddingTop: ws(26), paddingBottom: ws(14) },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: MARGIN - DOT / 2,
  },
  track: {
    position: 'absolute',
    left: DOT / 2,
    right: DOT / 2,
    height: ws(2),
    backgroundColor: $label,
  },
  lit: { height: '100%', backgroundColor: styleConfig.icon.$defaultColor },
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: ws(6) },
  // Twice the track's margin, which centres each label under its dot.
  label: { width: 2 * MARGIN, flexShrink: 1, alignItems: 'center', gap: ws(2) },
});
