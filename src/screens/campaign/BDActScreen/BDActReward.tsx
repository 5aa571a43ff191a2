import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { campaignImages } from '@/assets/campaignImages';
import { DFastImage } from '@/components/DFastImage';
import { RewardDetail } from '@/components/reward/RewardDetail';
import { RewardTile } from '@/components/reward/RewardTile';
import { SelectRoleModal } from '@/components/role/SelectRoleModal';
import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { FirstRewardStatus } from '@/core/enums/contest';
import { listOf } from '@/core/listOf';
import type { ActRewardItem } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { getFirstReward } from '@/data/contest/commands';
import { useContestPerson } from '@/data/contest/person';
import { claimReward, useRunningClaims } from '@/data/welfare/claimReward';
import { amountText, needsRole } from '@/data/welfare/rewards';

const CLAIM_KEY = 'first entry';
const STATE_TEXTS = {
  [FirstRewardStatus.UNDO]: '未达成',
  [FirstRewardStatus.TODO]: '可领取',
  [FirstRewardStatus.DONE]: '已领取',
};

const TILE_MOTION = { entering: FadeIn, exiting: FadeOut, layout: LinearTransition.springify() };

/** The reward for the player's first entry. A poster's tiles don't fade in: the capture would miss them. */
export function BDActReward({ isPoster }: { isPoster?: boolean }) {
  const person = useContestPerson();
  // After a failed reload the old state would still offer what was just claimed.
  const info = person.isError ? undefined : person.data;
  const status: FirstRewardStatus = info?.firstRewardStatus ?? FirstRewardStatus.UNDO;
  const items = listOf(info?.rewards?.[0]?.items);
  const isBusy = useRunningClaims().includes(CLAIM_KEY);
  const [shownItem, setShownItem] = useState<ActRewardItem>();
  const [isPickingRole, setPickingRole] = useState(false);

  const claim = (uid?: number) =>
    claimReward({
      key: CLAIM_KEY,
      send: () => getFirstReward(uid),
      onAccepted: () => showToast('奖励已领取'),
    });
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
              isBusy={isBusy}
            />
          </Touchable>
        </Animated.View>
      ))}
      {!isPoster && <CardStatus {...statusOf(person)} />}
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
