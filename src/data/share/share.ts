import { BUS_EVENT_REFRESH_WEEK_SHARE, EventBus } from '@/core/eventBus';
import { log } from '@/core/log';
import { userActionReport } from '@/core/report';
import { DEFAULT_SHARE_THUMB_URL } from '@/core/settings';
import { showToast } from '@/core/toast';
import { ShareChannel, SOCIAL_APPS } from '@/data/share/channels';
import { reportFinishWeekShare } from '@/data/welfare/reportFinishWeekShare';
import { accountBridge } from '@/platform/accountBridge';
import { isIos } from '@/platform/platformName';

const LONGEST_TEXT = 490;

export const DEFAULT_SHARE_TITLE = '加入VorhalZanthe官方社区！学配装，每日领福利';

/** A link as its card shows it. */
export interface ShareConfig {
  title?: string;
  desc?: string;
  link?: string;
  thumbImageUrl?: string;
}

/** Whether the channel's social app is installed. */
async function checkPlatform(channel: ShareChannel, toast = true): Promise<boolean> {
  const app = SOCIAL_APPS[channel];
  if (!app) return false;
  if (await accountBridge.checkHasPlatform(app.platform)) return true;
  if (toast) showToast(`你还没有安装${app.name}`);
  return false;
}

export async function shareLink({
  shareChannel,
  title = '',
  desc = '',
  link = '',
  thumbImageUrl,
}: ShareConfig & { shareChannel: ShareChannel }): Promise<void> {
  if (!(await checkPlatform(shareChannel))) return;
  const text = desc.length > LONGEST_TEXT ? `${desc.slice(0, LONGEST_TEXT)}...` : desc;
  accountBridge.share({
    type: 'TYPE_LINK',
    shareChannel,
    title,
    link,
    desc: text,
    text,
    thumbImageUrl: (isIos && thumbImageUrl) || DEFAULT_SHARE_THUMB_URL,
  });
}

export async function shareLocalImage(image: {
  shareChannel: ShareChannel;
  imagePath: string;
}): Promise<void> {
  if (await checkPlatform(image.shareChannel)) {
    accountBridge.share({ type: 'TYPE_IMAGE', ...image });
  }
}

interface ShareTarget {
  text: string;
  shareChannel: ShareChannel;
}

/** After a press on a target: counts it for the weekly share task and reports it. */
export async function finishShare({ text, shareChannel }: ShareTarget, toast: boolean) {
  try {
    const isInstalled = await checkPlatform(shareChannel, toast);
    if (isInstalled || shareChannel === ShareChannel.TEXT) {
      await reportFinishWeekShare();
      EventBus.emit(BUS_EVENT_REFRESH_WEEK_SHARE);
    }
    void userActionReport({ op_type: 'share', params: { from: 'weekShare', target: text } });
  } catch (error) {
    log.error('share', error);
  }
}
