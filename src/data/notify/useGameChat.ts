import { getMailUnreadNumV4, markReadMailV4 } from '@/data/notify/unread';

/** The official mail of the player who is logged in. */
export const useGameChat = () => ({ getMailUnreadNumV4, markReadMailV4 });
