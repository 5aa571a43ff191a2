import { screen } from '@testing-library/react-native';

import { setDevilLevel } from '@/store/slices/score';
import { store } from '@/store/store';
import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { DevilChallengeScreen } from './DevilChallengeScreen';

const open = () =>
  renderApp(<DevilChallengeScreen />, { params: { roleId: 7, appuid: 20001, type: 'other' } });

test("when the levels fail, the former role's level is neither shown nor asked for", async () => {
  store.dispatch(setDevilLevel({ level: 9, name: '地狱-9', isUnlock: true }));
  const server = fakeServer({ score_other_difficulty_levels: { code: 700 } });
  open();
  await screen.findByRole('button', { name: /重试/ });
  expect(screen.queryByText('地狱-9')).toBeNull();
  expect(server.sent('score_other_hellfire_reliquary_record')).toEqual([]);
});

test("another player's level without bosses shows only its name, and no rank button", async () => {
  fakeServer({
    score_other_difficulty_levels: ok({ levels: [{ level: 0, name: '地狱-1', isUnlock: false }] }),
    score_other_hellfire_reliquary_record: ok({ bosses: null }),
  });
  open();
  await screen.findByText('地狱-1');
  expect(screen.queryByLabelText('排行榜')).toBeNull();
});
