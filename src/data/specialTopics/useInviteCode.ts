import { useEffect, useEffectEvent } from 'react';

import { ZYZM_CONFIG_KEY } from '@/core/enums/actType';
import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import type { ZyzmConfig } from '@/core/records/specialTopic';
import { showToast } from '@/core/toast';
import { getZyzmInviteCode, useSpecialPageConfig } from '@/data/specialTopics/queries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getActInfo, getInviteDetail, updateInviteDetail } from '@/store/slices/newsCreate';

const NO_INVITATION = { roleName: '', roleId: undefined, inviteCode: '', serverName: '' };

/** The invitation of a role, or why it has none; neither when the server doesn't say. */
async function fetchInvitation({ uid, name }: { uid: number; name: string }, hid: string) {
  const reply = await getZyzmInviteCode({ uid, hid }).catch((error) =>
    log.info('invite code', error),
  );
  if (reply?.code === ECode.CODE_ZYZM_INVITE_NO_CODE) {
    return { refusal: `获取邀请码失败，请使用角色"${name}"登录游戏，并生成邀请码` };
  }
  if (reply?.code !== ECode.OK) return {};
  const { code: inviteCode = '', serverName = '' } = reply.data ?? {};
  return { invitation: { roleName: name, roleId: uid, inviteCode, serverName } };
}

/** Keeps the draft's invitation in sync with the inviting role. */
export function useInviteCode(role?: { uid: number; name: string }) {
  const dispatch = useAppDispatch();
  const { actId } = useAppSelector(getActInfo);
  const { inviteCodeFromContent, roleId } = useAppSelector(getInviteDetail);
  const { config } = useSpecialPageConfig<ZyzmConfig>(ZYZM_CONFIG_KEY);
  const { uid, name = '' } = role ?? {};
  const hid = actId || config?.column || '';

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    if (inviteCodeFromContent) return;
    if (roleId !== undefined && roleId !== uid) dispatch(updateInviteDetail(NO_INVITATION));
    if (!uid || !hid) return;
    const { refusal, invitation } = await fetchInvitation({ uid, name }, hid);
    if (!isCurrent()) return;
    if (refusal) showToast(refusal);
    if (invitation) dispatch(updateInviteDetail(invitation));
  });

  useEffect(() => {
    let isCurrent = true;
    void load(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [uid, name, hid, inviteCodeFromContent]);
}
