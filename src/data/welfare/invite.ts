import { insteadOfFailure } from '@/core/activeLogin';
import { ECode } from '@/core/enums/replyCode';
import {
  CODE_INVITE_CODE_NOT_FOUND,
  CODE_INVITE_NOT_NEW_USER,
  CODE_INVITE_NOT_STARTED,
  CODE_INVITE_OWN_CODE,
} from '@/core/enums/welfare';
import type { InviteInfo } from '@/core/records/welfare';
import { NEW_USER_LANDING_URL } from '@/core/settings';
import { showToast } from '@/core/toast';
import type { ShareConfig } from '@/data/share/share';
import { acceptInvite } from '@/data/welfare/commands';

const SHARE_TITLE = 'VorhalZantheTarnel新用户邀请';

const RESULT_TEXTS: Record<number, string> = {
  [ECode.OK]: '接受邀请成功',
  [CODE_INVITE_NOT_NEW_USER]: '您的账号不满足新用户条件，无法接受邀请',
  [CODE_INVITE_NOT_STARTED]: '活动还未开始，敬请期待',
  [CODE_INVITE_CODE_NOT_FOUND]: '邀请码不存在',
  [CODE_INVITE_OWN_CODE]: '不可输入自己的邀请码',
};

/** Accepts another player's invitation and toasts the result. */
export async function submitInviteCode(code: string): Promise<void> {
  if (!/^[0-9]{6}$/.test(code)) return showToast('邀请码错误');
  const reply = await acceptInvite({ code }).catch(insteadOfFailure(undefined));
  showToast((reply && RESULT_TEXTS[reply.code]) ?? '接受邀请失败');
}

/** Without a code, as for a guest, the link is the bare landing page. */
export function inviteShareConfig(info?: InviteInfo | null, nickname = ''): ShareConfig {
  const page = info?.client?.shareUrl || NEW_USER_LANDING_URL;
  const query = info?.code
    ? `?username=${encodeURIComponent(nickname)}&code=${encodeURIComponent(info.code)}`
    : '';
  return { title: SHARE_TITLE, desc: SHARE_TITLE, thumbImageUrl: '', link: page + query };
}
