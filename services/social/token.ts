import { createHmac } from 'node:crypto';

const SECRET = 'stand-in';

const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', SECRET).update(text).digest('base64url');

let issued = 0;

/** The token with which a player, or a guest, connects to the social service at `addr` ("host:port"). */
export function makeSocialToken(aid: string | number, addr: string): string {
  const claims = {
    aid: String(aid),
    websocket: { addr, tls: false },
    iat: Date.now(),
    n: ++issued,
  };
  const text = `${part({ alg: 'HS256', typ: 'JWT' })}.${part(claims)}`;
  return `${text}.${sign(text)}`;
}

/** The player whom a token names, or null when it isn't one of ours. */
export function readSocialToken(token: string): string | null {
  const cut = token.lastIndexOf('.');
  if (cut < 0 || sign(token.slice(0, cut)) !== token.slice(cut + 1)) return null;
  const claims = JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString()) as {
    aid: string;
  };
  return claims.aid;
}
