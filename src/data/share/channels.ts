import type { SharePlatform } from '@/platform/accountBridge.types';

/** Where something is shared to, as the account SDK numbers it; the last two are the app's own. */
export enum ShareChannel {
  WEIBO = 100,
  WEIXIN_FRIEND = 101,
  WEIXIN_TIMELINE = 102,
  QQ = 105,
  QQ_ZONE = 106,
  MINI_PROGRAM = 301,
  SAVE_LOCAL = 1000,
  TEXT = 10000,
}

interface SocialApp {
  platform: SharePlatform;
  name: string;
}

const WEIXIN: SocialApp = { platform: 'Weixin', name: '微信' };
const QQ: SocialApp = { platform: 'QQ', name: 'QQ' };

/** The app that a channel leads to; saving and copying need none. */
export const SOCIAL_APPS: Partial<Record<ShareChannel, SocialApp>> = {
  [ShareChannel.WEIBO]: { platform: 'Weibo', name: '微博' },
  [ShareChannel.WEIXIN_FRIEND]: WEIXIN,
  [ShareChannel.WEIXIN_TIMELINE]: WEIXIN,
  [ShareChannel.QQ]: QQ,
  [ShareChannel.QQ_ZONE]: QQ,
  [ShareChannel.MINI_PROGRAM]: WEIXIN,
};
