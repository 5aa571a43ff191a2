import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import type {
  DressItem,
  GameRole,
  LoginReply,
  ServerEntry,
  UserProfile,
} from '@/core/records/account';
import type { ServerReply } from '@/core/records/serverReply';
import { basePost } from '@/core/request';
import { accountBridge } from '@/platform/accountBridge';

/** The message for a refused role binding, by reply code. */
export const BIND_ERROR_MESSAGE: Record<number, string> = {
  [ECode.CODE_BIND_USER_NOT_EXISTS]: '输入的游戏角色不存在',
  [ECode.CODE_BIND_APP_BINDED]: '您已经绑定过，请先解绑',
  [ECode.CODE_BIND_GAME_BINDED]: '当前尝试绑定的游戏角色，已被其他Corvane通行证绑定',
  [ECode.CODE_BIND_TOKEN_INVALID]: 'token无效',
  [ECode.CODE_BIND_ANOTHER_ACCOUNT]: '该角色属于其它Corvane通行证(手机或邮箱)，请使用正确账号登录',
};

const post = <Data>(url: string, data?: object) => basePost<Data>({ url, data });

async function getClientInfo() {
  return { ...(await accountBridge.getTavkitProps()), app_type: 'app' };
}

export async function authUserLogin(sauthstr: string): Promise<ServerReply<LoginReply>> {
  return post('user_login', { sauthstr, clientinfo: await getClientInfo() });
}

export async function guestLogin(): Promise<ServerReply<{ token: string }>> {
  return post('guest_login', { clientinfo: await getClientInfo() });
}

export const checkAndUpdateUserToken = () => post<{ token?: string }>('user_update_token');

/** The user's profile, or null on failure. */
export async function getUserInfo(): Promise<UserProfile | null> {
  try {
    const reply = await post<{ userinfo: UserProfile }>('user_info');
    if (reply.data?.userinfo) return reply.data.userinfo;
  } catch {
    // Reported below.
  }
  log.info('获取个人信息失败');
  return null;
}

export async function getUserInfoByAppuid(appuid: number | string): Promise<UserProfile | null> {
  try {
    const reply = await post<{ userinfo: UserProfile }>('user_otherinfo', {
      appuid: Number(appuid),
    });
    return reply.data?.userinfo ?? null;
  } catch {
    return null;
  }
}

export async function userUpdateInfo(
  key: 'headurl' | 'nickname' | 'signature' | 'gender',
  value: string,
): Promise<UserProfile> {
  const reply = await post<{ userinfo: UserProfile }>('user_update_info', { [key]: value });
  // A refusal can carry data too.
  if (!reply.data?.userinfo) throw new Error(reply.message ?? '');
  return reply.data.userinfo;
}

export const fetchUserAvatars = () => post<{ avatars?: GameRole[] }>('avatar_my_roles');

export const setDefaultRole = (role: { uid: number }) => post('user_set_default_role', role);

export const userBindRequest = (hostnum: number, uid: number | string) =>
  post('user_bind_request', { hostnum, uid });

export async function userServerList(): Promise<ServerEntry[]> {
  try {
    const reply = await post<{ serverlist?: ServerEntry[] }>('user_serverlist', {});
    return reply.data?.serverlist ?? [];
  } catch {
    return [];
  }
}

export const userUnbind = () => post('user_unbind', {});

export const getLoginTokenForActivity = (login: {
  appuid: number;
  token: string;
  clientsn: string;
}) => post<{ token: string }>('user_get_login_token_for_activity', login);

export const getDressByKind = (kind: { kind: number }) =>
  post<{ items: DressItem[] }>('ornaments_get_user_all_ornaments', kind);
export const equipDress = (item: { propUid: string }) =>
  post('ornaments_equip_user_ornaments', item);
export const unequipDress = (item: { propUid: string }) =>
  post('ornaments_unequip_user_ornaments', item);
export const removeDressRedDot = (item: { propUid: string }) =>
  post('ornaments_unset_red_dot', item);
