import { isAccepted } from '@/core/isAccepted';
import { showToast } from '@/core/toast';
import { doEnvSDK } from '@/data/social/commands';
import { REFUSED_WORDS } from '@/data/social/refusedWords';
import { postEquipmentFeedback, postFeedback } from '@/data/support/commands';

// Each sender tells the player the outcome and resolves to whether the feedback arrived.

export interface Feedback {
  /** The current role's id, or -1. */
  uid: number;
  msg: string;
}

const MOBILE_NUMBER = /^1[3-9]\d{9}$/;
const MAIL_ADDRESS = /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/;

function refuse(reason: string): false {
  showToast(reason);
  return false;
}

async function tellOutcome(reply: Promise<{ code: number }>, thanks: string) {
  const hasArrived = await isAccepted(reply);
  showToast(hasArrived ? thanks : '提交失败');
  return hasArrived;
}

/** Feedback on the app, with an optional mobile number or e-mail address. */
export async function sendAppFeedback(feedback: Feedback, contact: string) {
  if (!(await doEnvSDK({ text: feedback.msg }))) return refuse(REFUSED_WORDS);
  const phone = MOBILE_NUMBER.test(contact) ? contact : '';
  const mail = MAIL_ADDRESS.test(contact) ? contact : '';
  if (contact && !phone && !mail) return refuse('请输入正确的手机号码或者邮箱地址');
  return tellOutcome(postFeedback({ ...feedback, phone, mail }), '提交成功，感谢您的反馈');
}

/** A report of wrong data in the encyclopedia. */
export async function sendEquipmentFeedback(feedback: Feedback) {
  if (!(await doEnvSDK({ text: feedback.msg }))) return refuse(REFUSED_WORDS);
  return tellOutcome(postEquipmentFeedback(feedback), '提交成功，感谢冒险者的反馈');
}
