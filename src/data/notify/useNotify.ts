import { getUnreadNotifyCount } from '@/data/notify/unread';

export const useNotify = () => ({ getUnreadNotifyCount });
