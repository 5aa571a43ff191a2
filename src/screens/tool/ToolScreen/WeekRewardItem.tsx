import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RewardDetail } from '@/components/reward/RewardDetail';
import { RewardTile } from '@/components/reward/RewardTile';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { REWARD_STAUTS } from '@/core/enums/welfare';
import { listOf } from '@/core/listOf';
import type { ActRewardGroup, ActRewardItem, WeekShareInfo } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { claimReward, useRunningClaims } from '@/data/welfare/claimReward';
import { getRewardWeekShare } from '@/data/welfare/commands';
import { amountText } from '@/data/welfare/rewards';
import { useCurrentRole } from '@/hooks/useCurrentRole';

import { AcceptRewardResult } from '../shared/AcceptRewardResult';
import { SmallButton } from '../shared/SmallButton';
import { TaskCount } from './TaskCount';

const CLAIM_KEY = 'week share';

interface WeekRewardItemProps {
  info: WeekShareInfo;
  /** Opens the share sheet. */
  onPress: () => void;
}

/** The weekly share task. A tap on any tile claims the whole reward. */
export function WeekRewardItem({ info, onPress }: WeekRewardItemProps) {
  const uid = useCurrentRole('score')?.uid;
  const isBusy = useRunningClaims().includes(CLAIM_KEY);
  const [shownItem, setShownItem] = useState<ActRewardItem>();
  const [result, setResult] = useState({ rewards: [] as ActRewardGroup[], open: false });
  const claimable = info.status === REWARD_STAUTS.YES;
  const claimed = info.status === REWARD_STAUTS.GET;

  const claim = () =>
    claimReward({
      key: CLAIM_KEY,
      send: () => getRewardWeekShare({ uid }),
      onAccepted: (rewards) => setResult({ rewards, open: true }),
      lostText: '领奖异常了，请重新试试',
    });

  return (
    <View style={styles.task}>
      <View style={styles.line}>
        <TaskCount done={claimable || claimed ? 1 : 0} total={1} />
        <Text textSize="s" style={flex1}>
          {info.title}
        </Text>
      </View>
      <View style={styles.line}>
        <View style={styles.tiles}>
          {listOf(info.rewards?.[0]?.items).map((item, place) => (
            <Touchable
              key={place}
              aria-label={`${item.itemname}${(claimable && ' 领取') || (claimed && ' 已领取') || ''}`}
              onPress={() => (claimable && uid ? claim() : setShownItem(item))}
              style={[styles.tile, claimable && styles.claimable]}
            >
              <RewardTile
                icon={item.itempic}
                amount={amountText(item.itemcount)}
                claimable={claimable}
                claimed={claimed}
                isBusy={isBusy}
              />
            </Touchable>
          ))}
        </View>
        <SmallButton onPress={onPress}>前往分享</SmallButton>
      </View>
      <RewardDetail
        isOpen={!!shownItem}
        reward={shownItem}
        onClose={() => setShownItem(undefined)}
      />
      <AcceptRewardResult
        {...result}
        title="分享奖励"
        onClose={() => setResult({ ...result, open: false })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  task: { gap: ws(8), padding: ws(10), backgroundColor: styleConfig.background.$dark },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  tiles: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: ws(6) },
  tile: { borderWidth: ws(0.5), borderColor: styleConfig.border.$darkColor },
  claimable: { borderColor: '#f2b938', backgroundColor: 'rgba(242,185,56,0.15)' },
});
