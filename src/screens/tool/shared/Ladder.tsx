import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { welfareImages } from '@/assets/welfareImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

// The ladder's three slots, as left edges and widths in design points.
const rewardPosition = [29, 135, 241];
const numPosition = [35, 141, 247];
const rectPosition = [
  { bar: 50, default: 48, active: 43 },
  { bar: 106, default: 154, active: 149 },
  { bar: 156, default: 260, active: 255 },
];

export interface LadderStep {
  label: string;
  accessibilityLabel: string;
  isReached: boolean;
  tile: ReactNode;
  onPress: () => void;
}

/** Up to three rewards over a progress line. */
export function Ladder({ steps }: { steps: LadderStep[] }) {
  const shown = steps.slice(0, rewardPosition.length);
  return (
    <View style={styles.ladder}>
      <View style={styles.line}>
        {shown.map(({ isReached }, slot) => (
          <View
            key={slot}
            style={[isReached ? styles.lit : styles.unlit, { width: ws(rectPosition[slot].bar) }]}
          />
        ))}
      </View>
      {shown.map(({ label, accessibilityLabel, isReached, tile, onPress }, slot) => (
        <Fragment key={slot}>
          <Touchable
            aria-label={accessibilityLabel}
            onPress={onPress}
            style={[styles.box, { left: ws(rewardPosition[slot]) }]}
          >
            {tile}
          </Touchable>
          {isReached ? (
            <DFastImage
              source={welfareImages['act/stop-reached'].source}
              size={ws(14)}
              style={[styles.reached, { left: ws(rectPosition[slot].active) }]}
            />
          ) : (
            <View style={[styles.diamond, { left: ws(rectPosition[slot].default) }]} />
          )}
          <Text.Secondary
            size={11}
            style={[styles.label, isReached && styles.litLabel, { left: ws(numPosition[slot]) }]}
          >
            {label}
          </Text.Secondary>
        </Fragment>
      ))}
    </View>
  );
}

const { $light, $inactive } = styleConfig.text.color;

const styles = StyleSheet.create({
  ladder: { width: ws(312), height: ws(80), marginTop: ws(2), alignSelf: 'center' },
  box: {
    position: 'absolute',
    width: ws(42),
    height: ws(42),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { position: 'absolute', top: ws(53), height: ws(2), flexDirection: 'row' },
  lit: { backgroundColor: '#C4672A' },
  unlit: { backgroundColor: styleConfig.border.$thinColor },
  reached: { position: 'absolute', top: ws(47) },
  diamond: {
    position: 'absolute',
    top: ws(51.5),
    width: ws(5),
    height: ws(5),
    backgroundColor: $inactive,
    transform: [{ rotate: '45deg' }],
  },
  label: { position: 'absolute', top: ws(63), width: ws(30), textAlign: 'center' },
  litLabel: { color: $light },
});
