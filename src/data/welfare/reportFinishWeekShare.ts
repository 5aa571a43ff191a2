import { basePost } from '@/core/request';

/** Tells that the player shared something, which the weekly share task asks for. */
export const reportFinishWeekShare = () =>
  basePost({ url: 'week_share_atv_finish', data: { id: 'web_week_share_act' } });
