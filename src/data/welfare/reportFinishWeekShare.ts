import { basePost } from '@/core/request';

export const WEEK_SHARE_ID = 'web_week_share_act';

/** Tells that the player shared something, which the weekly share task asks for. */
export const reportFinishWeekShare = () =>
  basePost({ url: 'week_share_atv_finish', data: { id: WEEK_SHARE_ID } });
