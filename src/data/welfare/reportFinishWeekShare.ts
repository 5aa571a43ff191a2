import { basePost } from '@/core/request';

export const WEEK_SHARE_ID = 'web_week_share_act';

/** Reports a share, for the weekly share task. */
export const reportFinishWeekShare = () =>
  basePost({ url: 'week_share_atv_finish', data: { id: WEEK_SHARE_ID } });
