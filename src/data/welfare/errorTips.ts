import {
  CODE_CHECKIN_BUY_LIMIT,
  CODE_CHECKIN_CAN_NOT_REWARD,
  CODE_CHECKIN_CFG_ERROR,
  CODE_CHECKIN_HAS_GET,
  CODE_CHECKIN_NO_BUQIANCARD,
  CODE_CHECKIN_NO_COIN,
  CODE_CHECKIN_SERVER_UPDATE,
  CODE_REWARD_ERROR,
} from '@/core/enums/welfare';
import { showToast } from '@/core/toast';

const TEXTS: Record<number, string> = {
  [CODE_CHECKIN_CFG_ERROR]: '活动数据异常，请稍后再试',
  [CODE_CHECKIN_CAN_NOT_REWARD]: '领取失败！暂未满足领奖条件',
  [CODE_CHECKIN_NO_BUQIANCARD]: '缺少补签卡',
  [CODE_CHECKIN_BUY_LIMIT]: '已达购买上限或商品暂无库存',
  [CODE_CHECKIN_NO_COIN]: '积分不足，无法兑换',
  [CODE_CHECKIN_HAS_GET]: '奖励已领取',
  [CODE_CHECKIN_SERVER_UPDATE]: '游戏服维护中，请稍后再来领取',
  [CODE_REWARD_ERROR]: '奖励数据异常，请稍后再试',
};

/** Toasts why a claim was refused. */
export const errorTips = (code: number) => showToast(TEXTS[code] ?? '领取失败');
