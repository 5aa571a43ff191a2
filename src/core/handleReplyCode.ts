import { readActiveLogin } from '@/core/activeLogin';
import { BUS_EVENT_LOGIN_REFUSED, BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import { log } from '@/core/log';
import type { ServerReply } from '@/core/records/serverReply';
import { getStorageStringItem, removeStorageItem } from '@/core/storage';
import { STORAGE_KEY_APP_UID, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { accountBridge } from '@/platform/accountBridge';

const BAN_TEXTS: Record<number, string> = {
  1: '账号注销犹豫期中，无法登录！请联系客服咨询',
  2: '账号因违规暂时处于封禁状态，无法登录！请联系客服进行咨询',
};
const OTHER_BAN_TEXT = '账号异常，暂时无法登录！请联系客服进行咨询';

/** A reply that arrives after a logout or a new login refers to a stale session. */
async function isOutdated(sentToken: string | undefined) {
  if (sentToken === undefined) return false;
  return sentToken !== (await readActiveLogin(STORAGE_KEY_TOKEN).catch(() => ''));
}

function askForLogin() {
  EventBus.emit(BUS_EVENT_LOGIN_REFUSED);
  accountBridge.login();
}

/** The token belongs to another account than the one stored here: the stored login is invalid. */
async function dropForeignLogin(appuid: unknown, sentToken: string | undefined) {
  if (appuid === undefined || appuid === null) return;
  if (String(appuid) === (await getStorageStringItem(STORAGE_KEY_APP_UID))) return;
  if (await isOutdated(sentToken)) return;
  showToast('您已经切换了角色，重新登录');
  Promise.all([removeStorageItem(STORAGE_KEY_TOKEN), removeStorageItem(STORAGE_KEY_APP_UID)]).catch(
    (error: unknown) => log.error(error),
  );
  askForLogin();
}

/** Applies the app-wide effects of a reply's code, and throws for the codes that fail a request. */
export async function handleReplyCode(reply: ServerReply, sentToken?: string) {
  const { code, message, data } = reply;
  switch (code) {
    case 400:
      throw new Error(message || '参数错误');
    case 401:
      if (await isOutdated(sentToken)) break;
      askForLogin();
      break;
    case 403:
    case 405:
    case 406:
      if (await isOutdated(sentToken)) break;
      showToast(message ?? '您还未登录，请先登录');
      askForLogin();
      break;
    case 407:
      await dropForeignLogin(data?.appuid, sentToken);
      break;
    case 429:
      throw new Error('请求已发送，请勿重复发送请求');
    case 500:
      throw new Error(message ?? '');
    case 603:
      if (await isOutdated(sentToken)) break;
      showToast(BAN_TEXTS[Number(data?.banType)] ?? OTHER_BAN_TEXT, 5000);
      EventBus.emit(BUS_EVENT_LOGOUT);
      break;
    case 715:
      throw new Error('内容涉及违规，请修改后再提交！');
  }
}
