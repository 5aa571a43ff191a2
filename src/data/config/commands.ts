import type { LinkedPicture } from '@/core/records/config';
import type {
  EquipmentConfigItem,
  GemConfigItem,
  SuitConfigItem,
  SuitPieceConfigItem,
  ThreeAndFourConfigItem,
} from '@/core/records/encyclopedia';
import type { TimelineItem } from '@/core/records/social';
import { basePost } from '@/core/request';
import { BASE_URL_PROD } from '@/core/settings';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';

/** The reply's `data` holds the value of every key that the server knows. */
export const getCommonConfigBatch = <Values = Record<string, any>>(keys: string[]) =>
  basePost<Partial<Values>>({ url: 'get_kv_config', data: { keys } });

export const getCommonConfig = <Value = any>(key: string) =>
  getCommonConfigBatch<Record<string, Value>>([key]);

// The game's reference tables.

export const getEquipmentConfig = () =>
  basePost<{ list?: EquipmentConfigItem[] }>({ url: 'get_equipment_config' });

export const getSuitEquipmentConfig = () =>
  basePost<{ suit_list?: SuitConfigItem[]; green_list?: SuitPieceConfigItem[] }>({
    url: 'get_suit_equipment_config',
  });

export const getThreeAndFourConfig = () =>
  basePost<{ list?: ThreeAndFourConfigItem[] }>({ url: 'get_3and4_config' });

export const getGemConfig = () => basePost<{ list?: GemConfigItem[] }>({ url: 'get_gem_config' });

// Pictures of the season.

/** The pop-up of an activity. */
export const getFacePhotoConfig = () => basePost<LinkedPicture>({ url: 'get_face_photo_config' });

/** The splash picture. */
export const getOpenScreenConfig = () => basePost<LinkedPicture>({ url: 'get_open_screen_config' });

/** The user's own articles that wait for their review. */
export const getAllExamArticles = (cursor = 0, limit = 10) =>
  basePost<{ articles?: TimelineItem[]; nextCursor?: number }>({
    url: 'information_get_all_examine_articles',
    data: { cursor, limit },
  });

// Support.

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

// The end of an account.

/** The identity check before it failed. */
export const CODE_AUTH_ERROR = 604;

export const verifyAuthentication = (body: { name: string; shenfenzheng: string }) =>
  basePost({ url: 'accountdel_authentication', data: body });

export enum DeleteAccountAction {
  AFTER_15_DAYS = 1,
  AT_ONCE = 2,
}

export const deleteAccount = (body: { action: DeleteAccountAction }) =>
  basePost<{ action: DeleteAccountAction; deltime: string }>({
    url: 'accountdel_delete',
    data: body,
  });

/** Whether the store is reviewing this version; only then accounts can be deleted in the app. */
export async function getIsOpenDelAccount() {
  const { app_ver } = await accountBridge.getTavkitProps();
  const version = app_ver?.split('.').slice(0, 3).join('.');
  return basePost<{ open?: boolean }>({
    url: `${BASE_URL_PROD}/accountdel_open_check`,
    data: { version },
  });
}
