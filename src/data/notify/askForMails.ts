import { asActiveAccount } from '@/core/activeLogin';
import { ensureSocial } from '@/data/social/connection';
import { ingamechatV4 } from '@/social/zelkorSDK';

/** Sends a command about official mails. */
export const askForMails = <Reply>(command: (mails: typeof ingamechatV4) => Promise<Reply>) =>
  asActiveAccount(async (check) => {
    await ensureSocial();
    check();
    return command(ingamechatV4);
  });
