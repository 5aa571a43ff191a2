import { markMailRead, refreshSystemMail } from '@/data/notify/unread';

/** The official mail of the player who is logged in. */
export const useGameChat = () => ({
  getMailUnreadNumV4: refreshSystemMail,
  markReadMailV4: markMailRead,
});
