import type { SocialApi } from '@/data/social/socialApi';
import { zelkorSDK } from '@/social/zelkorSDK';

/** A reply, or a function from the request to one. A function that throws is a lost request. */
type Answer = object | ((body: any) => unknown);

const answer = async (given: Answer, body: unknown) =>
  typeof given === 'function' ? given(body) : given;

const restores: (() => void)[] = [];
afterEach(() =>
  restores
    .splice(0)
    .reverse()
    .forEach((restore) => restore()),
);

/** An accepted reply of the app server. */
export const ok = (data?: unknown) => ({ code: 200, data });

/**
 * Replaces the network for one test: app-server commands by name, social commands by number. The tables are read at
 * each request, so a test can change them. Any other command fails like a lost request.
 */
export function fakeServer(
  commands: Record<string, Answer> = {},
  social: Partial<Record<SocialApi, Answer>> = {},
) {
  const requests: { command: string | number; body: any }[] = [];
  const send = (command: string | number, given: Answer | undefined, body: unknown) => {
    requests.push({ command, body });
    return given ? answer(given, body) : Promise.reject(new TypeError('Network request failed'));
  };

  const { fetch } = globalThis;
  globalThis.fetch = async (address, options) => {
    const command = String(address).split('/').at(-1)!;
    const body = typeof options?.body === 'string' ? JSON.parse(options.body) : undefined;
    const reply = await send(command, commands[command], body);
    return { ok: true, status: 200, json: async () => reply } as Response;
  };

  const { client } = zelkorSDK;
  Object.assign(zelkorSDK, { client: { isOpen: () => true } });
  const socket = jest
    .spyOn(zelkorSDK, 'extendSendData')
    .mockImplementation((_main, command, payload) =>
      send(command, social[command as SocialApi], payload),
    );

  restores.push(() => {
    globalThis.fetch = fetch;
    Object.assign(zelkorSDK, { client });
    socket.mockRestore();
  });

  return {
    commands,
    social,
    /** The bodies that were sent with a command, oldest first. */
    sent: (command: string | SocialApi) =>
      requests.filter((request) => request.command === command).map(({ body }) => body),
  };
}

/** A reply that the test releases when it likes: `{ user_info: () => late.promise }`. */
export function lateReply() {
  let resolve!: (reply: unknown) => void;
  let reject!: (error: Error) => void;
  const promise = new Promise((...ends) => ([resolve, reject] = ends));
  return { promise, resolve, reject };
}
