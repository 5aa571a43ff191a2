import type { GameRole, UserProfile } from '@/core/records/account';
import { OWN_ORIGINS } from '@/core/webAddress';
import { accountBridge } from '@/platform/accountBridge';

/** A value as script text. The two separators are line terminators in old engines. */
const literal = (value: unknown) =>
  JSON.stringify(value)
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

const define = (name: string, value: unknown) => `window.${name} = ${literal(value)};`;

export async function getAppInfoJs(
  token = '',
  clientSn = '',
  version = '',
  appUid = '',
): Promise<string> {
  const { device_model: device = '' } = await accountBridge.getTavkitProps();
  return define('appInfo', { token, version, clientSn, appUid, device });
}

export function getUserInfoJs(user?: UserProfile | null): string {
  const { appuid, gender, headurl, nickname, signature } = user ?? {};
  const texts = { appuid, gender, headurl, nickname, signature };
  return define(
    'userInfo',
    Object.fromEntries(Object.entries(texts).map(([name, value]) => [name, String(value || '')])),
  );
}

export const getAvatarsJs = (roles?: GameRole[] | null) => define('avatars', roles ?? []);

export const NOTICE_JS = "window.postMessage('APP_INFO_CHANGE', window.location.origin);";

/**
 * Lets a script act on the app's own pages only. A web view may run it in whatever page it shows by then, and that page
 * may have replaced every function of its window: so there are plain comparisons and no calls before the test.
 */
export function forOwnPages(script: string): string {
  const tests = OWN_ORIGINS.map((origin) => `window.location.origin === ${literal(origin)}`);
  return `if (${tests.join(' || ') || 'false'}) { ${script} } true;`;
}
