import { ECode } from '@/core/enums/replyCode';
import { CODE_CHECKIN_HAS_GET } from '@/core/enums/welfare';
import { showToast } from '@/core/toast';
import { errorTips } from '@/data/welfare/errorTips';
import { FirstRewardStatus, getBdActState, setBdActPersonInfo } from '@/store/slices/bdAct';
import { store } from '@/store/store';

import { getFirstReward, getPersonInfo } from './commands';

/** Refreshes the player's contest state. Resolves to the reply's code, or undefined for a lost request. */
export async function atvPersonCall(): Promise<number | undefined> {
  const { id } = getBdActState(store.getState());
  const reply = await getPersonInfo({ id }).catch(() => undefined);
  if (reply?.code === ECode.OK && reply.data) store.dispatch(setBdActPersonInfo(reply.data));
  return reply?.code;
}

/** Takes the server's count of pictures left, or counts down itself when the server refuses. */
export async function countPicture(): Promise<void> {
  const code = await atvPersonCall();
  if (code === undefined || code === ECode.OK) return;
  const { residueImgTimes } = getBdActState(store.getState()).personInfo;
  store.dispatch(setBdActPersonInfo({ residueImgTimes: Math.max(0, residueImgTimes - 1) }));
}

/** Claims the first-publish reward; `uid` is the role that gets its game items. */
export async function atvGetFirstReward(claim: { id: string; uid?: number }): Promise<void> {
  const reply = await getFirstReward(claim).catch(() => undefined);
  if (!reply) return void showToast('领取失败');
  if (reply.code !== ECode.OK && reply.code !== CODE_CHECKIN_HAS_GET)
    return void errorTips(reply.code);
  showToast('奖励已领取');
  store.dispatch(setBdActPersonInfo({ firstRewardStatus: FirstRewardStatus.DONE }));
}
