import type {
  CheckInActInfo,
  CheckInShopItem,
  ClaimResult,
  GameActivity,
  GameRewardProgress,
  InviteInfo,
  PlayTypeSetting,
  WeekShareInfo,
} from '@/core/records/welfare';
import { basePost } from '@/core/request';
import { WEEK_SHARE_ID } from '@/data/welfare/reportFinishWeekShare';

const CHECK_IN_ID = '082302';

interface ForRole {
  uid?: number;
}

/** A server that books a claim after the app has given up on it would let the player pay twice. */
const CLAIM_WAIT_MS = 60_000;

export const sendClaim = (url: string, data: object) =>
  basePost<ClaimResult>({ url, data, waitMs: CLAIM_WAIT_MS });

export const fetchCheckInInfo = (data: { year: number; month: number }) =>
  basePost<CheckInActInfo>({ url: 'checkin_atv_get', data: { ...data, id: CHECK_IN_ID } });

export const receiveDayReward = (data: ForRole & { date: string }) =>
  sendClaim('checkin_atv_reward', { ...data, id: CHECK_IN_ID });

export const receiveAllDayReward = (data: ForRole) =>
  sendClaim('checkin_atv_reward_all', { ...data, id: CHECK_IN_ID });

export const receiveAccumulateReward = (data: ForRole & { day: number }) =>
  sendClaim('checkin_atv_reward_accumulat', { ...data, id: CHECK_IN_ID });

export const reCheckIn = (data: { date: string }) =>
  sendClaim('checkin_atv_buqian', { ...data, id: CHECK_IN_ID });

export const buyItem = (data: ForRole & Pick<CheckInShopItem, 'id'>) =>
  sendClaim('checkin_atv_buy', { ...data, atvId: CHECK_IN_ID });

export const fetchInviteInfo = () => basePost<InviteInfo>({ url: 'invite_get_user_data' });

export const acceptInvite = (data: { code: string }) => basePost({ url: 'invite_accept', data });

export const getWeekShareInfo = () =>
  basePost<WeekShareInfo>({ url: 'week_share_atv_get', data: { id: WEEK_SHARE_ID } });

export const getRewardWeekShare = (data: ForRole) =>
  sendClaim('week_share_atv_reward', { ...data, id: WEEK_SHARE_ID });

export const getGameActList = (data: ForRole) =>
  basePost<{ items?: GameActivity[] | null }>({ url: 'avatar_get_game_activitys', data });

export const getGameRewards = (data: ForRole) =>
  basePost<GameRewardProgress>({ url: 'avatar_get_game_rewards', data });

export const getPlayRewardSettings = (data: ForRole) =>
  basePost<{ items?: PlayTypeSetting[] | null }>({ url: 'statistics_play_type_list', data });

export const updatePlayRewardSettings = (data: ForRole & { playTypes: string[] }) =>
  basePost({ url: 'statistics_update_play_type', data });

export const updateShowPlayNotify = () =>
  basePost({ url: 'statistics_update_play_type_show_notify', data: { showNotify: true } });
