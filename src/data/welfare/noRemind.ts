import dayjs from 'dayjs';

import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { NOT_SHOW_ACTIVITY_REWARD_ALERT_KEY } from '@/core/storageKeys';

const today = () => dayjs().format('YYYY-MM-DD');

/** Whether the player has turned the result dialog off for today. */
export const isMutedToday = async () =>
  (await getStorageStringItem(NOT_SHOW_ACTIVITY_REWARD_ALERT_KEY)) === today();

export const setMutedToday = (isMuted: boolean) =>
  setStorageItem(NOT_SHOW_ACTIVITY_REWARD_ALERT_KEY, isMuted ? today() : '');
