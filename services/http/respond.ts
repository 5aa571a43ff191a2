/*
 * Helpers for plain node:http handlers: they set the cross-origin headers, write a whole JSON or
 * HTML reply, and read a JSON body. `sendJson` and `sendHtml` end the response, so `allowOrigins`
 * has to be called before them.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

/** The browser app is on this origin; tests and other pages are not. */
export function allowOrigins(response: ServerResponse): void {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE, OPTIONS');
  response.setHeader(
    'access-control-allow-headers',
    'content-type, platform, path, token, appuid, clientsn, x-auth-user, x-auth-token, user-agent, authorization, range',
  );
  response.setHeader('access-control-expose-headers', 'content-range, content-length');
  response.setHeader('access-control-max-age', '600');
}

export function sendJson(response: ServerResponse, body: unknown, status = 200): void {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(body));
}

export function sendHtml(response: ServerResponse, html: string, status = 200): void {
  response.writeHead(status, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(html);
}

async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  // Joined before decoding, since a character of several bytes may be split between two chunks.
  return Buffer.concat(chunks).toString('utf8');
}

/** An absent body counts as an empty record. */
export async function readJson(request: IncomingMessage): Promise<Record<string, unknown>> {
  const text = await readText(request);
  // Malformed JSON rejects, which the caller has to handle. The cast checks nothing: a body of
  // `[1]` or `null` comes back as it is.
  return text ? (JSON.parse(text) as Record<string, unknown>) : {};
}
