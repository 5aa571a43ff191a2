import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { welfareImages } from '@/assets/welfareImages';
import { DFastImage } from '@/components/DFastImage';
import { RewardTile } from '@/components/reward/RewardTile';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { DAY_STAUTS } from '@/core/enums/welfare';
import type { CheckInDay, WithReward } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { amountText, groupPicture } from '@/data/welfare/rewards';

export const TILE_SIZE = ws(42);

interface DayTileProps {
  day: WithReward<CheckInDay>;
  isToday: boolean;
  canMakeUp: boolean;
  isBusy: boolean;
  /** The day belongs to a neighbouring month. */
  isDimmed: boolean;
  onPress: () => void;
}

export function DayTile({ day, isToday, canMakeUp, isBusy, isDimmed, onPress }: DayTileProps) {
  const claimable = day.status === DAY_STAUTS.YES;
  const claimed = day.status === DAY_STAUTS.GET;
  const breathes = !useReducedMotion() && claimable && isToday && !isBusy;
  const date = day.date ? dayjs(day.date).format('M/D') : '';
  const state = (claimable && '领取') || (claimed && '已领取') || (canMakeUp && '补签') || '未签到';

  return (
    <Touchable
      aria-label={`${date} ${state}`}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.day, isDimmed && styles.dimmed]}
    >
      <Animated.View style={breathes && breathing}>
        <RewardTile
          icon={groupPicture(day)}
          amount={amountText(day.items?.[0]?.itemcount)}
          claimable={claimable}
          claimed={claimed}
          isBusy={isBusy}
        />
      </Animated.View>
      {claimable || canMakeUp ? (
        <DFastImage
          source={welfareImages[claimable ? 'act/label-claim' : 'act/label-make-up'].source}
          style={styles.flag}
        />
      ) : (
        <Text size={10} style={styles.date}>
          {date}
        </Text>
      )}
    </Touchable>
  );
}

const breathing = {
  animationName: { '50%': { opacity: 0.7 } },
  animationDuration: 1800,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({
  day: { width: TILE_SIZE, alignItems: 'center', gap: ws(2) },
  dimmed: { opacity: 0.4 },
  flag: { width: ws(40), height: ws(14) },
  date: { lineHeight: ws(14), color: styleConfig.text.color.$inactive },
});
