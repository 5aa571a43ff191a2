import { act, waitFor } from '@testing-library/react-native';

import { useCursorPages } from '@/core/queries';
import { useGameRewards } from '@/data/welfare/queries';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { catchUp } from './catchUp';

const MINUTE = 60_000;
const NIGHT = 9 * 60 * MINUTE;
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

afterEach(() => jest.useRealTimers());

test.each<[string, object, number, number]>([
  ["yesterday's progress is loaded again", ok({ items: [] }), NIGHT, 2],
  ['what failed is loaded again', { code: 900 }, MINUTE, 2],
  ['anything else is not', ok({ items: [] }), MINUTE, 1],
])('after a while, %s', async (_case, reply, pause, requests) => {
  jest.useFakeTimers({ now: new Date(2026, 5, 11, 23) });
  const server = fakeServer({ avatar_get_game_rewards: reply });
  renderAppHook(() => useGameRewards(701), { user: makeProfile(), roles: [makeRole()] });
  await settle();
  jest.setSystemTime(Date.now() + pause);
  catchUp();
  await settle();
  expect(server.sent('avatar_get_game_rewards')).toHaveLength(requests);
});

test("a list whose next page failed isn't reloaded: that page has a retry of its own", async () => {
  const load = jest.fn(async (cursor: number) => {
    if (cursor) throw new Error('busy');
    return { rows: [1], next: 5 };
  });
  const { result } = renderAppHook(() =>
    useCursorPages({
      cacheKey: ['rows'],
      fetcher: load,
      rowsOf: ({ rows }) => rows,
      cursorOf: ({ next }) => next,
    }),
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());
  await act(async () => catchUp());
  expect(load.mock.calls).toEqual([[0], [5]]);
});

test.each([
  ['are looked for while there are none', [], 1],
  ['are not loaded again', [makeRole()], 0],
])('roles %s', async (_case, roles, requests) => {
  const server = fakeServer({ avatar_my_roles: ok({ avatars: [makeRole()] }) });
  renderAppHook(() => {}, { user: makeProfile(), roles });
  catchUp();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(server.sent('avatar_my_roles')).toHaveLength(requests);
});
