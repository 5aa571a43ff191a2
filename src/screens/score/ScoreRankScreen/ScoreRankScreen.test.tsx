import { screen } from '@testing-library/react-native';

import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { ScoreRankScreen } from './ScoreRankScreen';

const NOT_RANKED = '您尚未加入排行榜，请继续努力吧！';

function open(reply: object) {
  fakeServer({ score_my_stable_team_boss_battle_rank: reply });
  renderApp(<ScoreRankScreen />, { params: { rankType: 'devil', uid: 7, userType: 'my' } });
}

test("the user's entry without a name is not on the board", async () => {
  open(ok({ items: null, selfItem: { rank: 0, name: '' } }));
  await screen.findByText('还未有人进入榜单，加油吧！');
  expect(screen.getByText(NOT_RANKED)).toBeTruthy();
});

test('a board that is loading or was refused does not claim that the role is unranked', async () => {
  open({ code: 700 });
  expect(screen.queryByText(NOT_RANKED)).toBeNull();
  await screen.findByRole('button', { name: /重试/ });
  expect(screen.queryByText(NOT_RANKED)).toBeNull();
});

test('of 1,000 rows only those near the top are mounted', async () => {
  open(ok({ items: Array.from({ length: 1000 }, (_, index) => ({ rank: index + 1 })) }));
  expect((await screen.findAllByTestId('rank-row')).length).toBeLessThan(40);
  expect(screen.queryByText(/NaN|undefined/)).toBeNull();
});
