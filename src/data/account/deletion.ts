import { basePost } from '@/core/request';
import { BASE_URL_PROD } from '@/core/settings';
import { accountBridge } from '@/platform/accountBridge';

/** The identity check before it failed. */
export const CODE_AUTH_ERROR = 604;

export const verifyAuthentication = (body: { name: string; shenfenzheng: string }) =>
  basePost({ url: 'accountdel_authentication', data: body });

export enum DeleteAccountAction {
  AFTER_15_DAYS = 1,
  AT_ONCE = 2,
}

export interface AccountDelResult {
  action: DeleteAccountAction;
  /** When the request was accepted, as the server writes it. */
  deltime: string;
}

export const deleteAccount = (body: { action: DeleteAccountAction }) =>
  basePost<AccountDelResult>({ url: 'accountdel_delete', data: body });

/** Whether the store is reviewing this version; only then accounts can be deleted in the app. */
export async function getIsOpenDelAccount() {
  const { app_ver } = await accountBridge.getTavkitProps();
  const version = app_ver?.split('.').slice(0, 3).join('.');
  return basePost<{ open?: boolean }>({
    url: `${BASE_URL_PROD}/accountdel_open_check`,
    data: { version },
  });
}
