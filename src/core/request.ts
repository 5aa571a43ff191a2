import { asActiveAccount, readActiveLogin } from '@/core/activeLogin';
import { handleReplyCode } from '@/core/handleReplyCode';
import { log } from '@/core/log';
import type { ServerReply } from '@/core/records/serverReply';
import { reportLog, uploadErrorLogsWith } from '@/core/reportLog';
import { API_BASE_URL, BASE_URL_TEST, LOG_URL } from '@/core/settings';
import { getStorageStringItem, readStorage } from '@/core/storage';
import {
  STORAGE_KEY_APP_UID,
  STORAGE_KEY_BASEURL,
  STORAGE_KEY_CLIENTSN,
  STORAGE_KEY_TOKEN,
} from '@/core/storageKeys';
import { within } from '@/core/within';
import { platformOS } from '@/platform/platformName';

interface RequestOptions {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

export interface RequestRecord {
  /** A command's name, or a full URL that begins with "http". */
  url: string;
  data?: object;
  baseUrl?: string;
  options?: Pick<RequestOptions, 'headers'>;
  /** Don't read the reply: the answer is whether its HTTP status is a success. */
  notJson?: boolean;
  /** How long to wait for the reply, in place of the usual time. */
  waitMs?: number;
}

export const getBaseUrl = async () =>
  (await getStorageStringItem(STORAGE_KEY_BASEURL)) || API_BASE_URL || BASE_URL_TEST;

async function addressOf({ url, baseUrl }: RequestRecord) {
  const base = baseUrl || (await getBaseUrl());
  return url.startsWith('http') ? url : `${base}/${url}`;
}

async function readIdentity() {
  const identity = { token: '', appuid: '', clientsn: '' };
  try {
    identity.token = await readActiveLogin(STORAGE_KEY_TOKEN);
    identity.clientsn = (await readStorage(STORAGE_KEY_CLIENTSN)) ?? '';
    identity.appuid = await readActiveLogin(STORAGE_KEY_APP_UID);
  } catch (error) {
    log.error('basePost error: ', error);
  }
  return identity;
}

/** Fields of a request that identify a person or a login. */
const PRIVATE_FIELDS = ['token', 'sauthstr', 'name', 'shenfenzheng', 'phone', 'mail'];

/** The parts of a request that are safe to report. */
function withoutPrivateFields(options: RequestOptions): RequestOptions {
  const { token: _token, ...headers } = options.headers ?? {};
  if (!options.body) return { ...options, headers };
  const body = JSON.parse(options.body);
  for (const field of PRIVATE_FIELDS) delete body[field];
  return { ...options, headers, body: JSON.stringify(body) };
}

/** Neither Android nor a browser times out on a silent server. */
const REPLY_WAIT_MS = 15000;

async function request(
  address: string,
  options: RequestOptions,
  { notJson = false, isOwnServer = true, waitMs = REPLY_WAIT_MS },
) {
  log.info(address);
  const transfer = new AbortController();
  let reply: ServerReply | null;
  try {
    const sending = fetch(address, { ...options, signal: transfer.signal });
    if (notJson) return (await within(waitMs, sending)).ok;
    const reading = sending.then((response) => response.json());
    reply = await within(waitMs, reading);
  } catch (error) {
    transfer.abort();
    log.error(error);
    if (address !== LOG_URL) {
      log.info('report', error, 'requestError');
      void reportLog({
        type: 'requestError',
        error: { error, url: address, config: withoutPrivateFields(options) },
      });
    }
    throw error;
  }
  // A GET of a whole address can reach any host, and a stranger's reply must not log the player out.
  if (reply && isOwnServer) await handleReplyCode(reply, options.headers?.token);
  return reply;
}

/** Sends a command to the app server. Its caller tests the `code` of the reply. */
export function basePost(record: RequestRecord & { notJson: true }): Promise<boolean>;
export function basePost<Data = any>(record: RequestRecord): Promise<ServerReply<Data>>;
export function basePost(record: RequestRecord) {
  return asActiveAccount(async (check) => {
    const address = await addressOf(record);
    const { token, appuid, clientsn } = await readIdentity();
    // It would be sent in the next account's name.
    check();
    const headers = {
      'content-type': 'application/json',
      platform: platformOS,
      path: address,
      token,
      appuid,
      clientsn,
      ...record.options?.headers,
    };
    const options = {
      ...record.options,
      method: 'POST',
      headers,
      body: record.data && JSON.stringify(record.data),
    };
    return request(address, options, { notJson: record.notJson, waitMs: record.waitMs });
  });
}

/** Sends a plain GET, for the image service, without the auth headers. */
export async function baseGet<Reply = any>(record: Omit<RequestRecord, 'notJson'>): Promise<Reply> {
  const address = await addressOf(record);
  const pairs = Object.entries(record.data ?? {}).map(([key, value]) => `${key}=${value}`);
  const isOwnServer = !record.url.startsWith('http');
  const query = pairs.length && isOwnServer ? `?${pairs.join('&')}` : '';
  return request(
    address + query,
    { ...record.options, method: 'GET' },
    { isOwnServer },
  ) as Promise<Reply>;
}

uploadErrorLogsWith(basePost);
