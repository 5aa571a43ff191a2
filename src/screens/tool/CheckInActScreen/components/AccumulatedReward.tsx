import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RewardDetail } from '@/components/reward/RewardDetail';
import { RewardTile } from '@/components/reward/RewardTile';
import { Text } from '@/components/Text';
import { REWARD_STAUTS } from '@/core/enums/welfare';
import { listOf } from '@/core/listOf';
import type { AccumulatedTier, WithReward } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { groupPicture, joinRewards } from '@/data/welfare/rewards';

import { Card } from '../../shared/Card';
import { Ladder, type LadderStep } from '../../shared/Ladder';
import type { CheckInAct } from '../../shared/useCheckInAct';

type Tier = WithReward<AccumulatedTier>;

const STATES = ['未达成', '领取', '已领取'];

interface AccumulatedRewardProps {
  checkIn: CheckInAct;
}

/** The rewards for this week's check-ins. */
export function AccumulatedReward({ checkIn }: AccumulatedRewardProps) {
  const { actInfo } = checkIn;
  const [shownTier, setShownTier] = useState<Tier>();

  const days = (count?: number) => (actInfo ? (count ?? 0) : '-');
  const steps = joinRewards(actInfo?.accumulatedReward, actInfo?.rewards).map(
    (tier): LadderStep => ({
      label: `${tier.day ?? '-'}天`,
      accessibilityLabel: `累签${tier.day ?? '-'}天 ${STATES[tier.status]}`,
      isReached: tier.status !== REWARD_STAUTS.NO,
      tile: <TierTiles tier={tier} isBusy={checkIn.isClaimingTier(tier)} />,
      onPress: () =>
        tier.status === REWARD_STAUTS.YES ? checkIn.onAcceptTier(tier) : setShownTier(tier),
    }),
  );

  return (
    <Card title="本周累计签到奖励">
      <Ladder steps={steps} />
      <View style={styles.counts}>
        <Text.Secondary size={12}>
          {'本周累签:  '}
          <Text.Primary textSize="s">{days(actInfo?.accumulateWeek)}</Text.Primary>
        </Text.Secondary>
        <Text.Secondary size={12}>
          {'历史累签天数:  '}
          <Text.Primary textSize="s">{days(actInfo?.accumulateAll)}</Text.Primary>
        </Text.Secondary>
      </View>
      <RewardDetail
        isOpen={!!shownTier}
        curGoods={shownTier}
        onClose={() => setShownTier(undefined)}
      />
    </Card>
  );
}

function TierTiles({ tier, isBusy }: { tier: Tier; isBusy: boolean }) {
  const claimable = tier.status === REWARD_STAUTS.YES;
  const counts = tier.items ? listOf(tier.items).map(({ itemcount }) => itemcount) : [1];
  return counts.map((count, place) => (
    <RewardTile
      key={place}
      icon={groupPicture(tier)}
      amount={count || 1}
      claimable={claimable}
      claimed={tier.status === REWARD_STAUTS.GET}
      isBusy={isBusy}
      size={ws(claimable ? 40 : 35)}
      iconSize={ws(30)}
      style={[claimable && styles.claimable, tier.status === REWARD_STAUTS.NO && styles.unreached]}
    />
  ));
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: ws(2) },
  claimable: { backgroundColor: '#13100E' },
  unreached: { opacity: 0.56 },
});
