import { useState } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { isUnreachable } from '@/core/isUnreachable';
import { repeatClick } from '@/core/repeatClick';
import { textForPlayer } from '@/core/textForPlayer';
import { showToast } from '@/core/toast';
import { BIND_ERROR_MESSAGE, userBindRequest } from '@/data/account/commands';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

export interface HelpContent {
  title: string;
  content: string;
}

interface Wanted {
  hostNum?: number | string;
  /** As the player typed it. */
  roleId: string;
}

/** What is wrong with a request before it is sent. */
function findFault({ hostNum, roleId }: Wanted): string | undefined {
  if (hostNum === undefined || hostNum === '') return '请先选择服务器';
  if (!roleId) return '请输入您要绑定的角色ID';
  if (!/^\d+$/.test(roleId)) return '角色ID格式不正确:角色ID应全是数字';
  return undefined;
}

const FAILED = '绑定出现错误';

/** The server's own text where it sent one; network errors are not for players. */
const describe = (error: unknown) =>
  isUnreachable(error) ? '网络异常，请检查网络后再试' : textForPlayer(error) || FAILED;

/** Asks the game for the mail that confirms a binding: once from this screen, one request at a time. */
export function useBindRequest(showHelp: (help: HelpContent) => void) {
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [unlessRepeated] = useState(() => repeatClick((run: () => void) => run(), ''));

  const act = (code: number) => {
    if (code === ECode.OK) {
      showToast('已发送邮件到你游戏收件箱，请查收');
      setIsSent(true);
    } else if (code === ECode.CODE_BIND_APP_BINDED) {
      dispatch(showModal({ modalName: 'UnbindAvatar', payload: {} }));
    } else if (code === ECode.CODE_BIND_ANOTHER_ACCOUNT) {
      showHelp({ title: '绑定失败', content: `原因：${BIND_ERROR_MESSAGE[code]}。` });
    } else {
      showToast(BIND_ERROR_MESSAGE[code] ?? FAILED);
    }
  };

  const send = async ({ hostNum, roleId: typed }: Wanted) => {
    const roleId = typed.replace(/\s/g, '');
    const fault = findFault({ hostNum, roleId });
    if (fault) return showToast(fault);
    if (isSending) return showToast('请不要重复发送');
    if (isSent) return showToast('邮件已发送到你游戏收件箱，请查收');
    setIsSending(true);
    try {
      act((await userBindRequest(Number(hostNum), Number(roleId))).code);
    } catch (error) {
      showToast(describe(error));
    }
    setIsSending(false);
  };

  return { isSending, isSent, send: (wanted: Wanted) => unlessRepeated(() => void send(wanted)) };
}
