import type { ServerReply } from '../../src/core/records/serverReply';
import { createWorld } from '../world/createWorld';
import { commands } from './commands';

/** A fresh world whose commands tests call directly; replies pass through JSON as on the wire. */
export function testClient() {
  const world = createWorld('http://stand-in');

  /** `aid` "" is a guest. */
  function send(name: string, body: object = {}, aid = '10001'): ServerReply<any> {
    const reply = commands[name]({ world, body: { ...body }, player: world.players.get(aid) });
    return JSON.parse(JSON.stringify(reply));
  }

  /** The data of a command that must succeed. */
  function ask<Data = any>(name: string, body?: object, aid?: string): Data {
    const { code, message, data } = send(name, body, aid);
    if (code !== 200) throw new Error(`${name} answered ${code}: ${message}`);
    return data;
  }

  /** The rows of all pages of a list that pages by `nextCursor`. */
  function allPages<Row = any>(name: string, field: string, body: object): Row[] {
    const rows: Row[] = [];
    for (let cursor = 0; cursor !== -1;) {
      const page = ask(name, { limit: 10, ...body, cursor });
      if (page.nextCursor !== -1 && page.nextCursor <= cursor)
        throw new Error(`${name} never ends`);
      rows.push(...page[field]);
      cursor = page.nextCursor;
    }
    return rows;
  }

  return { world, send, ask, allPages };
}
