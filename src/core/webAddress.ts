import { WEBVIEW_OWN_ORIGINS } from '@/core/settings';

const WEB = /^https?:\/\//i;
/**
 * Scheme, host and port, when they are unambiguous. A user name, a backslash or a blank before the path is read as part
 * of the host by some web views and not by others.
 */
const PLAIN_ORIGIN = /^https?:\/\/[^/?#\\@\s]+(?=[/?#]|$)/i;

export const isWebAddress = (text: string) => WEB.test(text);

function originOf(address: string): string | undefined {
  const origin = PLAIN_ORIGIN.exec(address)?.[0];
  try {
    return origin && new URL(origin).origin;
  } catch {
    return undefined;
  }
}

/** The app's own sites, whose pages may know the login. */
export const OWN_ORIGINS = WEBVIEW_OWN_ORIGINS.flatMap((address) => originOf(address) ?? []);

/** Whether an address is on one of the app's own sites. */
export function isOwnAddress(address: string): boolean {
  const origin = originOf(address);
  return !!origin && OWN_ORIGINS.includes(origin);
}

/** Whether an address is on a domain, or on one of its subdomains. The domain may name a port. */
export function isOnDomain(address: string, domain: string): boolean {
  const host = PLAIN_ORIGIN.exec(address)?.[0].replace(WEB, '').toLowerCase() ?? '';
  const name = domain.includes(':') ? host : host.replace(/:\d+$/, '');
  return `.${name}`.endsWith(`.${domain.toLowerCase()}`);
}

/**
 * Resolves a text to a web address. A plain address is returned unchanged, so that what is loaded is what was checked;
 * an encoded one is decoded until it is plain. Anything else is rejected.
 */
export function toWebAddress(text = ''): string | undefined {
  if (isWebAddress(text)) return text;
  try {
    const decoded = decodeURIComponent(text);
    return decoded === text ? undefined : toWebAddress(decoded);
  } catch {
    return undefined;
  }
}
