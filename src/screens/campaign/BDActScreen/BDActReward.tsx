import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { campaignImages } from '@/assets/campaignImages';
import { DFastImage } from '@/components/DFastImage';
import { RewardDetail } from '@/components/reward/RewardDetail';
import { RewardTile } from '@/components/reward/RewardTile';
import { SelectRoleModal } from '@/components/role/SelectRoleModal';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { listOf } from '@/core/listOf';
import type { ActRewardItem } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { atvGetFirstReward } from '@/data/contest/person';
import { amountText, needsRole } from '@/data/welfare/rewards';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { FirstRewardStatus, getBdActState } from '@/store/slices/bdAct';

const STATE_TEXTS = {
  [FirstRewardStatus.UNDO]: '未达成',
  [FirstRewardStatus.TODO]: '可领取',
  [FirstRewardStatus.DONE]: '已领取',
};

const TILE_MOTION = { entering: FadeIn, exiting: FadeOut, layout: LinearTransition.springify() };

/** The reward for the player's first entry. A poster's tiles don't fade in: the capture would miss them. */
export function BDActReward({ isPoster }: { isPoster?: boolean }) {
  const { id, personInfo } = useAppSelector(getBdActState);
  const status = personInfo.firstRewardStatus;
  const items = listOf(personInfo.rewards?.[0]?.items);
  const [shownItem, setShownItem] = useState<ActRewardItem>();
  const [isPickingRole, setPickingRole] = useState(false);
  const { run, isBusy } = useOneAtATime();

  const claim = (uid?: number) => void run(() => atvGetFirstReward({ id, uid }));
  const press = (item: ActRewardItem) => {
    if (status !== FirstRewardStatus.TODO) setShownItem(item);
    else if (needsRole({ items })) setPickingRole(true);
    else claim();
  };

  return (
    <View style={styles.band}>
      <DFastImage
        source={campaignImages['bdAct/reward-band'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <Text size={13} numberOfLines={2} style={styles.text}>
        首次发布作品可领取奖励
      </Text>
      <DFastImage source={campaignImages['bdAct/arrow'].source} style={styles.arrow} />
      {items.map((item) => (
        <Animated.View key={item.itemid} {...(!isPoster && TILE_MOTION)}>
          <Touchable
            accessibilityLabel={`${item.itemname} ${STATE_TEXTS[status]}`}
            disabled={isBusy}
            onPress={() => press(item)}
          >
            <RewardTile
              icon={item.itempic}
              amount={amountText(item.itemcount)}
              claimable={status === FirstRewardStatus.TODO}
              claimed={status === FirstRewardStatus.DONE}
            />
          </Touchable>
        </Animated.View>
      ))}
      <SelectRoleModal
        title="选择领奖角色"
        isOpen={isPickingRole}
        onClose={() => setPickingRole(false)}
        onSelect={({ uid }) => claim(uid)}
      />
      <RewardDetail
        isOpen={!!shownItem}
        reward={shownItem}
        onClose={() => setShownItem(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: ws(58),
    marginTop: ws(10),
    paddingLeft: ws(14),
    paddingRight: ws(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(4),
  },
  text: { flexShrink: 1 },
  arrow: { width: ws(14), height: ws(12), marginRight: 'auto' },
});
