import { basePost } from '@/core/request';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';

async function describeDevice() {
  const { device_model, os_name, os_ver } = await accountBridge.getTavkitProps();
  return [hotUpdate.currentVersion, device_model, os_name, os_ver].join('#');
}

export const postFeedback = async (body: {
  /** The role's id, or -1. */
  uid: number;
  msg: string;
  phone: string;
  mail: string;
}) => basePost({ url: 'user_feedback', data: { ...body, device: await describeDevice() } });

export const postEquipmentFeedback = async (body: { uid: number; msg: string }) =>
  basePost({ url: 'user_equipment_feedback', data: { ...body, device: await describeDevice() } });

/** Reports a post or an article, or with a `comment_id` one of its comments. */
export const userReport = (body: { message_id: string; comment_id?: string }) =>
  basePost({ url: 'user_report', data: body });
