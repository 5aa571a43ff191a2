import type { LinkedPicture } from '@/core/records/config';
import type { TimelineItem } from '@/core/records/social';
import { basePost } from '@/core/request';

/** The reply's `data` holds the value of every key that the server knows. */
export const getCommonConfigBatch = <Values = Record<string, any>>(keys: string[]) =>
  basePost<Partial<Values>>({ url: 'get_kv_config', data: { keys } });

export const getCommonConfig = <Value = any>(key: string) =>
  getCommonConfigBatch<Record<string, Value>>([key]);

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
