import { readActiveLogin } from '@/core/activeLogin';
import { log } from '@/core/log';
import { isTest, PROJECT_ID } from '@/core/settings';
import { STORAGE_KEY_APP_UID } from '@/core/storageKeys';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';

const versions = () => ({
  app_version: hotUpdate.packageVersion,
  appjs_version: hotUpdate.currentVersion,
});

export interface BehaviourReport {
  type: 'Load' | 'Identification' | 'Download' | 'Update';
  [field: string]: unknown;
}

/** Reports an app lifecycle event, except in test builds. */
export function report(fields: BehaviourReport) {
  if (isTest) return;
  const record = { project: PROJECT_ID, source: 'corvane_p1', ...versions(), ...fields };
  accountBridge.drpf(JSON.stringify(record));
}

export interface UserAction {
  op_type: string;
  params?: object;
}

/** Reports a tracked press, except in test builds. Fire and forget. */
export async function userActionReport({ op_type, params }: UserAction) {
  if (isTest) return;
  try {
    const record = {
      project: PROJECT_ID,
      source: 'adlog',
      ...versions(),
      type: 'user_action',
      account_id: (await readActiveLogin(STORAGE_KEY_APP_UID)) || null,
      app_type: 'app',
      op_type,
      params,
    };
    accountBridge.drpf(JSON.stringify(record));
  } catch (error) {
    log.error(error);
  }
}
