import { createHash } from 'node:crypto';

// A login token encodes its account, so a login survives a server restart.

const sign = (text: string) =>
  createHash('sha256').update(`ember:${text}`).digest('hex').slice(0, 16);

export function loginToken(aid: string): string {
  const text = `${aid}-${Date.now().toString(36)}`;
  return `${text}-${sign(text)}`;
}

export function aidOfLoginToken(token: string): string | undefined {
  const cut = token.lastIndexOf('-');
  const text = token.slice(0, cut);
  return cut > 0 && sign(text) === token.slice(cut + 1) ? text.split('-')[0] : undefined;
}
