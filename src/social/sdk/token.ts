import { decodeBase64, decodeUtf8 } from './base64';

/** What the SDK reads of a social token, a JSON web token. The service checks its signature. */
export interface TokenInfo {
  /** The caller's social user id. */
  aid: string;
  websocket: { addr: string; tls?: boolean };
}

/** Fails when the token can't be read or doesn't say who connects where. */
export function decodeToken(token: string): TokenInfo {
  const base64 = token.split('.')[1].replace(/-/g, '+').replace(/_/g, '/');
  const bytes = decodeBase64(base64.padEnd(Math.ceil(base64.length / 4) * 4, '='));
  let text = bytes;
  try {
    text = decodeUtf8(bytes);
  } catch {
    // Some tokens are binary strings, not UTF-8.
  }
  const tokenInfo: TokenInfo = JSON.parse(text);
  if (!tokenInfo.aid || !tokenInfo.websocket.addr) throw new Error('Token without user or address');
  return tokenInfo;
}
