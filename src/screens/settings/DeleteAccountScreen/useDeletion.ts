import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { insteadOfFailure } from '@/core/activeLogin';
import { ECode } from '@/core/enums/replyCode';
import { showToast } from '@/core/toast';
import {
  CODE_AUTH_ERROR,
  deleteAccount,
  type AccountDelResult,
  type DeleteAccountAction,
} from '@/data/account/deletion';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { useLogOut } from '../useLogOut';

/** Deletes the account, and logs it out however the player leaves the screen afterwards. */
export function useDeletion() {
  const navigation = useRootNavigation();
  const logOut = useLogOut();
  const [result, setResult] = useState<Partial<AccountDelResult>>();
  const pendingFinish = useRef<() => void>(undefined);

  const finish = useCallback(() => {
    const run = pendingFinish.current;
    pendingFinish.current = undefined;
    run?.();
  }, []);
  useFocusEffect(useCallback(() => finish, [finish]));

  const requestDeletion = async (action: DeleteAccountAction) => {
    const reply = await deleteAccount({ action }).catch(insteadOfFailure(undefined));
    if (reply?.code !== ECode.OK) {
      return showToast(reply?.code === CODE_AUTH_ERROR ? '身份验证失败' : '删除账号操作失败');
    }
    pendingFinish.current = () => logOut({ screen: 'Main', params: { screen: 'articleScreen' } });
    if (navigation.isFocused()) return setResult(reply.data ?? {});
    // The player left while the request was in flight.
    showToast('您已成功提交注销申请');
    finish();
  };

  return { result, requestDeletion, finish };
}
