import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { images } from '@/assets/images';
import { welfareImages } from '@/assets/welfareImages';
import { DFastImage } from '@/components/DFastImage';
import { BusyRing } from '@/components/icons/BusyRing';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface RewardTileProps {
  /** URL of the reward's picture. */
  icon?: string;
  amount?: number | string;
  /** Lights the frame. */
  claimable?: boolean;
  /** Dims the picture and ticks it. */
  claimed?: boolean;
  /** It is being claimed. */
  isBusy?: boolean;
  size?: number;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

const TICK_SHARE = 20 / 42;
const BUSY_SHARE = 28 / 42;

/** A reward in its frame. Wrap it in a `Touchable` to make it pressable. */
export function RewardTile({
  icon,
  amount,
  claimable,
  claimed,
  isBusy,
  size = ws(42),
  iconSize = (size * 30) / 42,
  style,
}: RewardTileProps) {
  // Only a tick that the player has just earned is animated.
  const [wasClaimed] = useState(claimed);
  const isStill = useReducedMotion() || wasClaimed;
  return (
    <View style={[styles.tile, { width: size, height: size }, style]}>
      <DFastImage
        source={images[claimable ? 'act/jiangli-bg-lit' : 'act/jiangli-bg'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {!!icon && (
        <DFastImage
          source={{ uri: icon }}
          resizeMode="contain"
          size={iconSize}
          style={(claimed || isBusy) && styles.dimmed}
        />
      )}
      {claimed && (
        <Animated.View testID="reward-tick" style={[styles.over, !isStill && stamp]}>
          <DFastImage
            source={welfareImages['act/tick'].source}
            size={Math.max(size * TICK_SHARE, ws(16))}
          />
        </Animated.View>
      )}
      {isBusy && (
        <View style={styles.over}>
          <BusyRing tone="light" size={size * BUSY_SHARE} />
        </View>
      )}
      {!!amount && <Text.Main style={styles.amount}>{amount}</Text.Main>}
    </View>
  );
}

const stamp = {
  animationName: { from: { transform: [{ scale: 1.3 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 220,
  animationTimingFunction: 'ease-out',
} as const;

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
  over: { position: 'absolute' },
  amount: {
    position: 'absolute',
    right: ws(4),
    bottom: ws(3),
    fontSize: ws(9),
    lineHeight: ws(10),
    textShadowColor: '#000',
    textShadowRadius: 2,
  },
});
