import { fireEvent, screen, within } from '@testing-library/react-native';

import type { BattlePlayer } from '@/core/records/battles';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { CopyDetailScreen } from '../CopyDetailScreen/CopyDetailScreen';
import { HollyDetailScreen } from '../HollyDetailScreen';
import { UnionDetailScreen } from '../UnionDetailScreen/UnionDetailScreen';
import { ZaieDetailScreen } from '../ZaieDetailScreen';

jest.mock('expo-media-library', () => ({}));

const KINDS = {
  dungeon: { Screen: CopyDetailScreen, command: 'fuben_detail' },
  boss: { Screen: CopyDetailScreen, command: 'fuben_hellfire_detail' },
  holy: { Screen: HollyDetailScreen, command: 'score_daily_battle_record_detail' },
  union: { Screen: UnionDetailScreen, command: 'clan_clan_battle_detail' },
  zaie: { Screen: ZaieDetailScreen, command: 'score_curse_tower_record_detail' },
};
type Kind = keyof typeof KINDS;

function open(kind: Kind, reply: object) {
  const { Screen, command } = KINDS[kind];
  const server = fakeServer({ [command]: reply });
  renderApp(<Screen />, { params: { id: 'b1', uid: 1, isCopy: kind === 'dungeon' } });
  return (next: object) => (server.commands[command] = next);
}

/** The tabs mount their page once they know their height. */
async function showTable() {
  const tab = await screen.findByRole('tab', { name: '详细数据' });
  for (let view = tab.parent; view; view = view.parent) {
    if (typeof view.type === 'string' && view.props.onLayout) {
      fireEvent(view, 'layout', { nativeEvent: { layout: { width: 375, height: 200 } } });
    }
  }
}

const side = (...avatars: BattlePlayer[]) => ({ groups: [{ avatars }] });
const names = (testID: string) =>
  screen.getAllByTestId(testID).map((row) =>
    within(row)
      .getByLabelText(/的伤害明细$/)
      .props.accessibilityLabel.replace('的伤害明细', ''),
  );

function sortBy(text: string) {
  fireEvent.press(screen.getByRole('button', { name: /[升降]序$/ }));
  fireEvent.press(screen.getByText(text));
  return screen.findByRole('button', { name: text, expanded: false });
}

test.each(Object.keys(KINDS) as Kind[])(
  'a refused %s detail is retried, and one of zero seconds without players renders',
  async (kind) => {
    const answer = open(kind, { code: 700 });
    const retry = await screen.findByRole('button', { name: /重试/ });
    answer(ok({ use_time: 0, combat_detail: { groups: [{ avatars: null }], self: null } }));
    fireEvent.press(retry);
    await showTable();
    expect(screen.getByText(/-- : --/)).toBeTruthy();
    expect(screen.queryByText(/NaN|undefined|开始于/)).toBeNull();
  },
);

test.each([ok(null), { code: 701 }])(
  'a late %j says that there are no statistics',
  async (reply) => {
    const late = lateReply();
    open('holy', () => late.promise);
    await screen.findByText('详情加载中...');
    late.resolve(reply);
    expect(await screen.findByText(/^目前仅支持查看/)).toBeTruthy();
  },
);

test('a run mixes its groups in the chosen order, and a breakdown stays with its player', async () => {
  const groups = [
    { avatars: [{ uid: 1, name: '甲', damage_percent: 20, damage_average: 9 }] },
    {
      avatars: [
        { uid: 2, name: '乙', damage_percent: 60 },
        { uid: 3, name: '丙', damage_percent: 20, damage_average: 5 },
      ],
    },
  ];
  open('dungeon', ok({ combat_detail: { groups } }));
  await showTable();
  expect(names('run-player')).toEqual(['乙', '甲', '丙']);
  expect(screen.getByText('[我] 甲')).toBeTruthy();

  fireEvent.press(screen.getByLabelText('乙的伤害明细'));
  await sortBy('伤害占比升序');
  expect(names('run-player')).toEqual(['甲', '丙', '乙']);
  const last = within(screen.getAllByTestId('run-player')[2]);
  expect(last.getAllByText(/伤害占比统计$/)).toHaveLength(3);

  await sortBy('平均伤害升序');
  expect(names('run-player')).toEqual(['乙', '丙', '甲']);
});

test.each([
  ['holy', '攻', '己方-攻', '3v5', ['攻一', '攻二']],
  ['holy', '守方', '己方-守', '3v5', ['守一']],
  ['zaie', '攻方', '己方-攻方', '3v5', ['攻一', '攻二']],
  ['zaie', '攻', '己方-守方', '5v3', ['守一']],
] as const)(
  "in a %s match of camp %s the user's side is %s",
  async (kind, camp, title, pair, own) => {
    const combat_detail = {
      attack: side({ uid: 1, name: '攻一' }, { uid: 2, name: '攻二' }),
      defense: side({ uid: 3, name: '守一' }),
    };
    open(kind, ok({ camp, isWin: true, attack_num: 3, defense_num: 5, combat_detail }));
    await showTable();
    expect(screen.getByLabelText(`${title}获胜`)).toBeTruthy();
    expect(screen.getByText(pair)).toBeTruthy();
    expect(names('own-player')).toEqual(own);
    expect(names('enemy-player')).toHaveLength(3 - own.length);
  },
);

test('a versus row opens one side at a time, and lights the top counts of both sides', async () => {
  const other_damage = { damage: 10000, damage_percent: 100 };
  const self = side({ uid: 1, name: '甲', killCount: 0, assitCount: 7, spiritNum: 0 });
  const enemy = side({ uid: 2, name: '乙', assitCount: 9, damage_detail: { other_damage } });
  open('union', ok({ combat_detail: { self, enemy } }));
  await showTable();
  expect(screen.getByLabelText('敌方获胜')).toBeTruthy();
  const lit = { color: '#F4B66E' };
  expect(screen.getByText('9')).toHaveStyle(lit);
  for (const count of screen.getAllByText(/^[07]$/)) expect(count).not.toHaveStyle(lit);

  fireEvent.press(screen.getByLabelText('甲的伤害明细'));
  fireEvent.press(screen.getByLabelText('乙的伤害明细'));
  expect(screen.getByTestId('damage-breakdown')).toHaveTextContent(/10000\.0\(100\.0%\)/);
  fireEvent.press(screen.getByLabelText('乙的伤害明细'));
  expect(screen.queryByTestId('damage-breakdown')).toBeNull();
});
