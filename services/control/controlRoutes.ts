import type { IncomingMessage, ServerResponse } from 'node:http';
import { isIP } from 'node:net';

import { loginTicket } from '../app/account';
import { LOOPBACK_NAMES } from '../http/listen';
import { readJson, sendJson } from '../http/respond';
import { updatesOf, type Updates } from '../pages/updates';
import { addMail } from '../world/mails';
import type { World } from '../world/types';
import type { Fault } from './control';

/** A push of the social service; without `aid` it goes to everybody who is connected. */
interface Push {
  aid?: string;
  main: number;
  cmd: number;
  payload?: unknown;
}

interface Order {
  faults?: Fault | Fault[];
  push?: Push;
  /** A new official mail, to one player or to all. */
  mail?: { to?: string; title: string; content: string; extra?: Record<string, unknown> };
  /** Closes the sockets of one player, or of everybody (true). */
  close?: string | true;
  /** Sets keys of the game's shared configuration. */
  config?: Record<string, unknown>;
  /** Versions that the stores and the hot-update service offer from now on. */
  updates?: Partial<Updates>;
  clearFaults?: true;
  reset?: true;
}

/** Browsers name the page that asks; tests and terminals name none. */
function isForeignOrigin({ headers: { origin }, socket }: IncomingMessage, { baseUrl }: World) {
  const own = [baseUrl, ...LOOPBACK_NAMES.map((name) => `http://${name}:${socket.localPort}`)];
  return origin !== undefined && !own.includes(origin);
}

/**
 * A site that points its own name at this machine (DNS rebinding) sends no origin with a GET.
 * It can't do that with a plain address, so any of those passes.
 */
function isForeignHost({ headers: { host = '' } }: IncomingMessage, { baseUrl }: World) {
  const name = host.replace(/:\d+$/, '').toLowerCase();
  const own = [new URL(baseUrl).hostname, ...LOOPBACK_NAMES];
  return !own.includes(name) && !isIP(name.replace(/^\[(.*)]$/, '$1'));
}

/**
 * `POST /control` takes instructions, `GET /control/<kind>` reads what was recorded (commands, log, report, share …).
 */
export async function answerControl(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  if (isForeignOrigin(request, world) || isForeignHost(request, world)) {
    return sendJson(response, { message: 'foreign origin or host' }, 403);
  }
  const name = url.pathname.split('/')[2];
  if (request.method !== 'POST') {
    if (name === 'login') {
      const aid = url.searchParams.get('account') ?? '10001';
      return sendJson(response, { sauth_json: loginTicket(aid) });
    }
    return sendJson(response, world.control.journal(name));
  }
  const order = (await readJson(request)) as Order;
  if (order.reset) world.reset();
  if (order.clearFaults) world.control.clearFaults();
  for (const fault of [order.faults ?? []].flat()) world.control.add(fault);
  Object.assign(world.config, order.config);
  Object.assign(updatesOf(world), order.updates);
  if (order.mail) addMail(world, order.mail.to ?? '', order.mail);
  if (order.push) world.events.emit('push', order.push);
  if (order.close) world.events.emit('close', order.close === true ? undefined : order.close);
  sendJson(response, { ok: true });
}
