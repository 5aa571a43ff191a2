import { act, waitFor } from '@testing-library/react-native';

import { useAppSelector } from '@/store/hooks';
import { getDevilLevelId } from '@/store/slices/score';
import { fakeServer, ok } from '@/testing/fakeServer';
import { renderAppHook } from '@/testing/renderApp';

import { useBattleRank, useDevilChallenge, useDevilLevels } from './scores';

const OWN = { roleId: 7, type: 'my' } as const;

test.each([
  [[true, true, false], 1],
  [[false, false], 0],
])(
  'with the difficulties unlocked as %j, level %i is chosen and loaded',
  async (unlocked, level) => {
    const server = fakeServer({
      score_my_difficulty_levels: ok({
        levels: unlocked.map((isUnlock, index) => ({ level: index, name: '', isUnlock })),
      }),
      score_my_hellfire_reliquary_record: ok({ bosses: [] }),
    });
    renderAppHook(() => {
      useDevilLevels(OWN);
      useDevilChallenge(OWN, useAppSelector(getDevilLevelId));
    });
    await waitFor(() =>
      expect(server.sent('score_my_hellfire_reliquary_record')).toEqual([{ uid: 7, level }]),
    );
  },
);

test.each([
  ['devil', OWN, 'score_my_stable_team_boss_battle_rank', {}],
  ['holy', OWN, 'score_my_daily_battle_rank', { mode: 0 }],
  [
    'rift',
    { roleId: 7, type: 'other' },
    'score_other_pinnacle_creater_rift_rank',
    { mode: 0, appuid: 0 },
  ],
] as const)('the %s board pages until its cursor is 0', async (rankType, role, command, fields) => {
  const server = fakeServer({
    [command]: ({ cursor }: { cursor: number }) =>
      ok({ items: [{ rank: cursor + 1 }], selfItem: { rank: 9 }, nextCursor: cursor ? 0 : 50 }),
  });
  const { result } = renderAppHook(() => useBattleRank(role, rankType));
  await waitFor(() => expect(result.current.selfItem).toEqual({ rank: 9 }));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.rows).toEqual([{ rank: 1 }, { rank: 51 }]));
  expect(result.current.hasNextPage).toBe(false);
  expect(server.sent(command).at(-1)).toEqual({ uid: 7, cursor: 50, limit: 50, ...fields });
});

test('a board page without data is a failure', async () => {
  fakeServer({ score_my_daily_battle_rank: ok(null) });
  const { result } = renderAppHook(() => useBattleRank(OWN, 'holy'));
  await waitFor(() => expect(result.current.isError).toBe(true));
});
