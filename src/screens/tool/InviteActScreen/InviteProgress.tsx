import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RewardDetail } from '@/components/reward/RewardDetail';
import { RewardTile } from '@/components/reward/RewardTile';
import { Text } from '@/components/Text';
import { listOf } from '@/core/listOf';
import type { InviteInfo, InviteTier } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { groupPicture } from '@/data/welfare/rewards';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { Card } from '../shared/Card';
import { Ladder, type LadderStep } from '../shared/Ladder';
import { SmallButton } from '../shared/SmallButton';

/** How many friends were invited, and what that has earned. */
export function InviteProgress({ info }: { info: InviteInfo }) {
  const navigation = useRootNavigation();
  const { loginPressIntercept } = useGuest();
  const [shownTier, setShownTier] = useState<InviteTier>();
  const openList = () => navigation.navigate('inviteListScreen', { list: info.invitees ?? [] });

  const steps = listOf(info.rewards).map((tier): LadderStep => {
    const label = `${tier.inviteNum ?? '-'}人`;
    return {
      label,
      accessibilityLabel: `邀请${label} ${tier.hasObtain ? '已获得' : '未达成'}`,
      isReached: !!tier.hasObtain,
      tile: (
        <RewardTile
          icon={groupPicture(tier)}
          amount={tier.items?.[0]?.itemcount || 1}
          claimed={tier.hasObtain}
        />
      ),
      onPress: () => setShownTier(tier),
    };
  });

  return (
    <Card>
      <View style={styles.header}>
        <Text>
          {'已成功邀请好友: '}
          <Text.Primary textSize="xl">{info.count ?? 0}位</Text.Primary>
        </Text>
        <SmallButton onPress={() => loginPressIntercept(openList)}>邀请列表</SmallButton>
      </View>
      {!!steps.length && <Ladder steps={steps} />}
      <Text.Secondary size={12} style={styles.next}>
        再邀请<Text.Primary size={12}>{info.lackInviteNum ?? 0}人</Text.Primary>可获得[
        <Text.Primary size={12}>{info.nextRewardName || '-'}</Text.Primary>]
      </Text.Secondary>
      <RewardDetail
        isOpen={!!shownTier}
        curGoods={shownTier}
        onClose={() => setShownTier(undefined)}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: ws(2),
  },
  next: { textAlign: 'center' },
});
