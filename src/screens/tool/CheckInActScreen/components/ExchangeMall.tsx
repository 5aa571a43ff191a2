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
import type { CheckInAct } from '../../shared/useCheckInAct';
import { Goods, GOODS_WIDTH, isBuyable, type JoinedGoods } from './Goods';
import { Holding } from './Holding';

interface ExchangeMallProps {
  actInfo: CheckInActInfo;
  checkIn: CheckInAct;
}

/** What the check-in points buy. */
export function ExchangeMall({ actInfo, checkIn }: ExchangeMallProps) {
  const { loginPressIntercept } = useGuest();
  const [chosen, setChosen] = useState<JoinedGoods>();
  const [dialog, setDialog] = useState<'detail' | 'purchase'>();
  const balance = actInfo.coinNum ?? 0;
  const close = () => setDialog(undefined);

  const open = (kind: typeof dialog, goods: JoinedGoods) => {
    setChosen(goods);
    setDialog(kind);
  };
  const askToBuy = (goods: JoinedGoods) => {
    if (!isBuyable(goods, balance)) showToast('积分不足或已超过限购次数');
    else if (checkIn.canReceive(goods)) open('purchase', goods);
  };
  const buy = () => {
    close();
    if (chosen) checkIn.onBuy(chosen);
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
      {splitArray(joinRewards(actInfo.shopItems, actInfo.rewards), 2).map((pair, row) => (
        <View key={row} style={styles.row}>
          {pair.map((goods, column) =>
            goods && goods.groupid !== undefined ? (
              <Goods
                key={column}
                item={goods}
                balance={balance}
                isBuying={checkIn.isBuying(goods)}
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
