/** @jest-environment node */
import { mkdtempSync, writeFileSync } from 'node:fs';
import http from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { commands } from './app/commands';
import type { Services } from './startServices';
import { startServices } from './startServices';

interface Answer {
  status: number;
  headers: http.IncomingHttpHeaders;
  text: string;
}

/**
 * One server serves the whole file. Its world is reset after each test, so a test can change it
 * freely but can't build on an earlier one.
 */
let services: Services;

/** Plain HTTP, since the phone preset replaces `fetch`. */
function request(method: string, url: string, body?: unknown, headers = {}): Promise<Answer> {
  return new Promise((resolve, reject) => {
    // An absolute address overrides the base, which lets the tests of the exported app reach their
    // own server through this helper.
    const sent = http.request(new URL(url, services.url), { method, headers }, (reply) => {
      let text = '';
      reply.setEncoding('utf8');
      reply.on('data', (part) => (text += part));
      reply.on('end', () => {
        resolve({ status: reply.statusCode ?? 0, headers: reply.headers, text });
      });
    });
    // A connection that breaks off before the reply ends up here; the test of dropped connections
    // waits for this rejection.
    sent.on('error', reject);
    sent.end(body === undefined ? undefined : JSON.stringify(body));
  });
}

/**
 * The token travels as a header, and leaving it out makes the caller a guest. A reply that isn't
 * JSON makes JSON.parse throw, which one of the tests below expects.
 */
async function command(name: string, body?: unknown, token = '') {
  const { text } = await request('POST', `/default/msvorhalapp/${name}`, body, { token });
  return JSON.parse(text) as { code: number; message?: string; data?: any };
}

const control = (order: unknown) => request('POST', '/control', order);

/**
 * Logs in with two requests: the control hands out the login data of an account, and user_login
 * exchanges them for a token.
 */
async function login(account: number): Promise<string> {
  const { text } = await request('GET', `/control/login?account=${account}`);
  const { data } = await command('user_login', { sauthstr: JSON.parse(text).sauth_json });
  return data.token;
}

beforeAll(async () => {
  services = await startServices();
});
afterEach(() => services.world.reset());
afterAll(() => services.close());

describe('the app server', () => {
  it('never sends a guest to the login', async () => {
    // Goes through the command table itself, so a newly added command is covered without a change
    // here.
    for (const name of Object.keys(commands)) {
      const { code } = await command(name);
      // The name is part of the compared value, so a failure shows which command it was. 402 is
      // not among these codes; it is what a guest gets from user_info further down.
      expect([name, [401, 403, 405, 406].includes(code)]).toEqual([name, false]);
    }
  });

  it('sends an unknown token to the login, and names an unknown command', async () => {
    // The server runs in this process, so its warnings would otherwise appear in the test output.
    const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
    // The token begins with the id of an existing account and still has to be refused.
    expect((await command('user_info', {}, '10001-x-forged')).code).toBe(401);
    expect(await command('no_such_command')).toEqual({
      code: 404,
      message: expect.stringContaining('no_such_command'),
    });
    warned.mockRestore();
  });

  it('binds a role once, refuses others, and unbinds it', async () => {
    const token = await login(10003);
    const bind = (hostnum: number, uid: number) =>
      command('user_bind_request', { hostnum, uid }, token);
    const roles = async () => (await command('avatar_my_roles', undefined, token)).data.avatars;

    // The order counts: these three refusals are checked while the account has no role, and 702
    // only once one is bound.
    expect((await bind(1011, 1)).code).toBe(701);
    expect((await bind(1011, 70010003)).code).toBe(703);
    expect((await bind(1012, 70010004)).code).toBe(706);
    expect((await bind(1011, 70010001)).code).toBe(200);
    expect((await bind(1012, 70010002)).code).toBe(702);
    // The array must match in length too, so this also shows that the refused roles left nothing
    // behind.
    expect(await roles()).toMatchObject([{ uid: 70010001, defaultRole: true }]);
    await command('user_unbind', {}, token);
    expect(await roles()).toEqual([]);
    // Binding the same role again shows that unbinding has released it.
    expect((await bind(1011, 70010001)).code).toBe(200);
  });

  it('shows a worn frame in the profile, one of a kind', async () => {
    const token = await login(10001);
    const { data } = await command('ornaments_get_user_all_ornaments', { kind: 1 }, token);
    // Needs at least two frames of this kind in the seed; with fewer, reading propUid would throw.
    const [, second] = data.items;
    await command('ornaments_equip_user_ornaments', { propUid: second.propUid }, token);
    const { userinfo } = (await command('user_info', undefined, token)).data;
    expect(userinfo.headPhotoFrame.propUid).toBe(second.propUid);
    const after = (await command('ornaments_get_user_all_ornaments', { kind: 1 }, token)).data;
    // Exactly one frame may be worn, so putting on the second must have taken off any other.
    expect(after.items.filter((item: any) => item.equipped)).toHaveLength(1);
  });
});

describe('the control', () => {
  // Each row holds a label for the test name, the fields of the fault and the whole expected
  // reply. The second row gives no code, and the reply then has 200.
  const CASES = [
    ['a code', { code: 715, message: '不行' }, { code: 715, message: '不行' }],
    [
      'data',
      { data: { userinfo: { appuid: 1 } } },
      { code: 200, data: { userinfo: { appuid: 1 } } },
    ],
  ] as const;
  it.each(CASES)('answers a command with %s as often as asked', async (_what, fault, expected) => {
    await control({ faults: { target: 'user_info', times: 1, ...fault } });
    expect(await command('user_info')).toEqual(expected);
    // The single use is spent, so the ordinary answer to a guest is back.
    expect((await command('user_info')).code).toBe(402);
  });

  it('answers late, without JSON, or drops the connection', async () => {
    await control({ faults: { target: 'user_info', delay: 120 } });
    const start = Date.now();
    // The delay alone leaves the answer as it is: a guest still gets 402.
    expect((await command('user_info')).code).toBe(402);
    // Five milliseconds less than the delay, since timers and the clock don't agree exactly.
    expect(Date.now() - start).toBeGreaterThanOrEqual(115);

    await control({ faults: { target: 'user_info', mode: 'notJson' } });
    await expect(command('user_info')).rejects.toThrow(SyntaxError);
    await control({ faults: { target: 'user_info', mode: 'drop' } });
    // Node's own message for a socket that closes before any reply.
    await expect(command('user_info')).rejects.toThrow('socket hang up');
  });

  it('returns the log, and clears it on reset', async () => {
    await request('POST', '/logs', { type: 'jsError' });
    const read = async () => JSON.parse((await request('GET', '/control/log')).text);
    // Further fields of the entry are ignored, but there must be just one entry.
    expect(await read()).toMatchObject([{ kind: 'log', body: { type: 'jsError' } }]);
    await control({ reset: true });
    expect(await read()).toEqual([]);
  });
});

describe('the world', () => {
  // Author and text in the order of the map. Ids and times are not part of the comparison.
  const texts = () => [...services.world.posts.values()].map(({ aid, content }) => aid + content);

  it('is the same after a reset', async () => {
    const before = texts();
    const token = await login(10001);
    // The world has to change first, or the comparison would hold even if a reset did nothing.
    const post = { category: 'gamespecial', columns: ['301'], content: '在吗', media_type: 1 };
    const { data } = await command('avatar_send_rq_message', post, token);
    expect(services.world.posts.get(data.message_id)).toMatchObject({ aid: '10001' });
    await control({ reset: true });
    expect(texts()).toEqual(before);
  });

  it('counts what is there', () => {
    const { posts, comments } = services.world;
    // A repost is itself a post whose replyTo names the original, so reply_count is checked
    // against posts and comment_count against comments.
    const reposts = [...posts.values()].map(({ replyTo }) => replyTo);
    const commented = [...comments.values()].map(({ message_id }) => message_id);
    const count = (list: unknown[], id: string) => list.filter((one) => one === id).length;
    for (const { message_id, comment_count, reply_count } of posts.values()) {
      expect(comment_count).toBe(count(commented, message_id));
      expect(reply_count).toBe(count(reposts, message_id));
    }
  });

  it('has no two posts with the same timestamp, since feeds are paged by time', () => {
    // The category is part of the key, so two posts may share a time if their categories differ.
    const times = [...services.world.posts.values()].map(({ category, ts }) => category + ts);
    expect(new Set(times).size).toBe(times.length);
  });
});

describe('the exported app', () => {
  // Thirty-two hexadecimal digits, so that the name looks like that of a hashed bundle.
  const hashed = `_app-${'0123456789abcdef'.repeat(2)}.js`;
  let app: Services;

  // Builds the smallest export these tests need, a page with a head and one script plus a hashed
  // file, and starts a second server on it beside the shared one.
  beforeAll(async () => {
    const dist = mkdtempSync(path.join(tmpdir(), 'dist-'));
    writeFileSync(path.join(dist, 'index.html'), '<head></head><script src="/a.js"></script>');
    writeFileSync(path.join(dist, hashed), 'run()');
    app = await startServices({ dist, env: 'prod', os: 'android' });
  });
  afterAll(() => app.close());

  it('gets its settings before its first script, at every link', async () => {
    const accept = { accept: 'text/html' };
    // The folder has no file at this path, so the reply has to be the index page.
    const { text } = await request('GET', `${app.url}/community/detail/5`, undefined, accept);
    // Stops at the first closing brace directly followed by the end of the script, which keeps the
    // page's other script out of the JSON.
    const settings = JSON.parse(/appSettings=(\{.*?\})<\/script>/.exec(text)![1]);
    expect(settings).toMatchObject({
      SERVER_ORIGIN: app.url,
      APP_ENV: 'prod',
      BROWSER_OS: 'android',
    });
    // Plain scripts run in document order, so the earlier place means that the settings exist when
    // the app starts.
    expect(text.indexOf('appSettings')).toBeLessThan(text.indexOf('/a.js'));
  });

  it('caches hashed files forever and serves nothing outside its folder', async () => {
    const { headers } = await request('GET', `${app.url}/${hashed}`);
    expect(headers).toMatchObject({
      'cache-control': expect.stringContaining('immutable'),
      'content-type': expect.stringContaining('javascript'),
    });
    // With encoded slashes the dots are no path segment of their own, so the URL parser leaves
    // them alone and the server gets the path as written.
    expect((await request('GET', `${app.url}/..%2f..%2fetc/hosts.js`)).status).toBe(404);
  });
});
