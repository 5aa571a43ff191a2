/*
 * Runs one named command for an HTTP request. It parses the JSON body, notes the call, plays out a
 * planned fault if there is one, then looks up the command, the player and a possible ban. Each
 * early return ends the request, so the command itself runs last, with the world, the body and the
 * player, who is undefined for a guest.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import { readJson, sendHtml, sendJson } from '../http/respond';
import { banOf } from '../world/deletions';
import { aidOfLoginToken } from '../world/tokens';
import type { World } from '../world/types';
import { commands } from './commands';

const OPEN_WITHOUT_LOGIN = ['guest_login', 'user_login'];

/** Handles `POST <base>/<command>`. As on the production server, the HTTP status carries no meaning. */
export async function answerCommand(
  world: World,
  name: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  let body: Record<string, unknown>;
  try {
    body = await readJson(request);
  } catch {
    return sendJson(response, { code: 400, message: '参数错误' });
  }
  world.control.note('command', name, body);

  const fault = world.control.take(name);
  if (fault?.delay) await wait(fault.delay);
  if (fault?.mode === 'silent') return;
  if (fault?.mode === 'drop') return void request.socket.destroy();
  if (fault?.mode === 'notJson') return sendHtml(response, '<h1>502 Bad Gateway</h1>', 502);
  // A fault with only a delay falls through here, so the real command still answers, just later.
  if (fault?.code !== undefined || fault?.data !== undefined) {
    const { code = 200, message, data } = fault;
    return sendJson(response, { code, message, data });
  }

  // Without `hasOwn`, a name such as `toString` would be found on the prototype and called as a
  // command.
  const command = Object.hasOwn(commands, name) ? commands[name] : undefined;
  if (!command) {
    console.warn(`The app server has no command "${name}".`);
    return sendJson(response, { code: 404, message: `服务器没有 ${name} 这个命令` });
  }
  const token = String(request.headers.token ?? '');
  const player = world.players.get(aidOfLoginToken(token) ?? '');
  // A request without a token passes as a guest. The login commands are exempt, so a stale token
  // can't block a new login.
  if (token && !player && !OPEN_WITHOUT_LOGIN.includes(name)) {
    return sendJson(response, { code: 401, message: '登录已失效，请重新登录' });
  }
  const ban = player && !OPEN_WITHOUT_LOGIN.includes(name) && banOf(world, player.aid);
  if (ban) return sendJson(response, ban);
  try {
    sendJson(response, await command({ world, body, player }));
  } catch (error) {
    console.error(`"${name}" failed:`, error);
    sendJson(response, { code: 500, message: '服务器开小差了，请稍后再试' });
  }
}
