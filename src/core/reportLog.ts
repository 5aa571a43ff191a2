import dayjs from 'dayjs';

import { APP_ENV, isTest, LOG_TOKEN, LOG_URL, LOG_USER } from '@/core/settings';
import { accountBridge } from '@/platform/accountBridge';

interface ErrorLog {
  type: 'jsError' | 'reactError' | 'requestError' | 'pushyError';
  error?: unknown;
  /** Further fields of the record. */
  rest?: object;
}

type Upload = (record: {
  url: string;
  data: object;
  options: { headers: Record<string, string> };
  notJson: true;
}) => Promise<unknown>;

let upload: Upload | undefined;

/** Injected by the request layer, which reports its failures here: importing it would be a cycle. */
export function uploadErrorLogsWith(send: Upload) {
  upload = send;
}

const getLogHeaderConfig = () => ({
  'X-Auth-User': LOG_USER,
  'X-Auth-Token': LOG_TOKEN,
});

const logHeaders = getLogHeaderConfig();

// An error's own fields are not enumerable, so JSON would leave them all out.
const spellOutErrors = (_key: string, value: unknown) =>
  value instanceof Error
    ? { ...value, name: value.name, message: value.message, stack: value.stack }
    : value;

/** Uploads one error record, except in test builds. Fire and forget; never throws. */
export async function reportLog({ type, error = '', rest }: ErrorLog) {
  if (isTest) return;
  try {
    const deviceInfo = await accountBridge.getTavkitProps();
    const time = dayjs().format('YYYY-MM-DD HH:mm:ss');
    const record = { error, ...rest, deviceInfo, type, env: APP_ENV, time };
    await upload?.({
      url: LOG_URL,
      data: JSON.parse(JSON.stringify(record, spellOutErrors)),
      // The log collector gets no credentials.
      options: { headers: { ...logHeaders, token: '' } },
      notJson: true,
    });
  } catch {
    // A lost report must not cause another one.
  }
}
