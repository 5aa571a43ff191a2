import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { HolyIcon } from '@/components/icons/records';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { timeAgo } from '@/core/format/time';
import type { HolyBattleRecord } from '@/core/records/scores';
import { ws } from '@/core/scale';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

import { KdaPlate } from '../../shared/KdaPlate';

const { $light, $dark, $label } = styleConfig.text.color;

/** One battleground match. */
export function HolyItem({ item }: { item: HolyBattleRecord }) {
  const { roleId } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  const counts = [item.killCount, item.deathCount, item.assitCount].map((count) => count ?? 0);
  return (
    <Touchable
      testID="match"
      onPress={() =>
        linkTo({ screen: 'hollyDetailScreen', params: { id: item._id, uid: roleId! } })
      }
      style={styles.row}
    >
      <HolyIcon size={ws(32)} color={item.isWin ? styleConfig.tabBar.$defaultColor : '#776b58'} />
      <View style={styles.outcome}>
        <Text textSize="xl" color={item.isWin ? $light : $dark}>
          {item.isWin ? '胜利' : '失败'}
        </Text>
        <Text.Label textSize="xs" numberOfLines={1}>
          {[item.camp, item.ts && timeAgo(item.ts * 1000)].filter(Boolean).join(' ｜ ')}
        </Text.Label>
      </View>
      <KdaPlate isTheBest={item.isTheBest}>{item.kda ?? 0}</KdaPlate>
      <Text.Secondary textSize="s" style={styles.counts}>
        {counts.join('/')}
      </Text.Secondary>
      <ArrowRightIcon size={ws(12)} color={$label} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  outcome: { flex: 1, gap: ws(2), marginLeft: ws(4) },
  counts: { minWidth: ws(58), textAlign: 'right' },
});
