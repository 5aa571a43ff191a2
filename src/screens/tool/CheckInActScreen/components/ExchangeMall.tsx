import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonModal } from '@/components/overlay/CommonModal';
import { RewardDetail } from '@/components/reward/RewardDetail';
import type { CheckInActInfo } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { showToast } from '@/core/toast';
import { joinRewards } from '@/data/welfare/rewards';
import { useGuest } from '@/hooks/useGuest';

import { Card } from '../../shared/Card';
import { RuleButton } from '../../shared/RuleButton';
import { Goods, GOODS_WIDTH, isBuyable, type JoinedGoods } from './Goods';
import { Holding } from './Holding';

interface ExchangeMallProps extends Pick<CheckInActInfo, 'rewards' | 'shopItems'> {
  balance: number;
  isBuying: (goods: JoinedGoods) => boolean;
  onAccept: (goods: JoinedGoods) => void;
}

/** What the check-in points buy. */
export function ExchangeMall({
  balance,
  rewards,
  shopItems,
  isBuying,
  onAccept,
}: ExchangeMallProps) {
  const { loginPressIntercept } = useGuest();
  const [chosen, setChosen] = useState<JoinedGoods>();
  const [dialog, setDialog] = useState<'detail' | 'purchase'>();
  const close = () => setDialog(undefined);

  const open = (kind: typeof dialog, goods: JoinedGoods) => {
    // The second tap of a double tap on "确定" lands on the card that was under it.
    if (chosen && isBuying(chosen)) return;
    setChosen(goods);
    setDialog(kind);
  };
  const askToBuy = (goods: JoinedGoods) => {
    if (isBuyable(goods, balance)) open('purchase', goods);
    else showToast('积分不足或已超过限购次数');
  };
  const buy = () => {
    // The dialog is still there while it fades out.
    if (dialog !== 'purchase' || !chosen) return;
    close();
    onAccept(chosen);
  };

  return (
    <Card
      title="奖励兑换"
      right={
        <Holding label="已拥有:" kind="points" amount={balance}>
          <RuleButton title="签到积分说明" ruleKey="act_check_in_card_desc" />
        </Holding>
      }
    >
      {splitArray(joinRewards(shopItems, rewards), 2).map((pair, row) => (
        <View key={row} style={styles.row}>
          {pair.map((goods, column) =>
            goods && goods.groupid !== undefined ? (
              <Goods
                key={column}
                item={goods}
                balance={balance}
                isBuying={isBuying(goods)}
                onPress={() => loginPressIntercept(() => askToBuy(goods))}
                onShowDetail={() => open('detail', goods)}
              />
            ) : (
              <View key={column} style={styles.gap} />
            ),
          )}
        </View>
      ))}
      <RewardDetail isOpen={dialog === 'detail'} curGoods={chosen} onClose={close} />
      <CommonModal
        title={`是否消耗${chosen?.price ?? 0}代币购买？`}
        isOpen={dialog === 'purchase'}
        onClose={close}
        onOk={buy}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: ws(1) },
  gap: { width: GOODS_WIDTH },
});
