import { refreshUnreadCounts } from '@/data/notify/unread';

export const useNotify = () => ({ getUnreadNotifyCount: refreshUnreadCounts });
