import { fireEvent, screen } from '@testing-library/react-native';

import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { SuitAttrTab } from './attributes/SuitAttrTab';
import { ThreeAndFourWordTab } from './attributes/ThreeAndFourWordTab';
import { ZaieAttrTab } from './attributes/ZaieAttrTab';
import { EncyclopediaScreen } from './EncyclopediaScreen';
import { EquipmentTab } from './equipment/EquipmentTab';
import { GemTab } from './gems/GemTab';
import { SuitList } from './suits/SuitList';

const EMPTY = '没有找到相关信息，请尝试其他筛选条件';

const piece = (id: number) => ({ id, name: `部件${id}`, suitid: 1 });
const NINE = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Each table has a record of nulls, and a null in place of a record. */
const tables = () => ({
  get_equipment_config: ok({
    list: [
      { id: 1, name: '铁门', baseAttrName: '生命', attrs: ['@#148Fire#E'], desc: '旧物' },
      { id: 2, name: '长明', baseAttrName: null, attrs: null, desc: null },
      null,
    ],
  }),
  get_suit_equipment_config: ok({
    suit_list: [
      {
        name: '逐风',
        invs: [404, ...NINE],
        invNames: ['坠饰', '指环'],
        attrs: ['疾行', 'FakeItem', '旋风'],
      },
      { name: '余烬', invs: null, invNames: null, attrs: null },
      null,
    ],
    green_list: [...NINE.map(piece), null],
  }),
  get_3and4_config: ok({
    list: [{ id: 1, skillId: 7, name: '惩击', desc: null, careerName: '骑士' }, null],
  }),
  get_gem_config: ok({
    list: [{ id: 1, name: '沉星', attrs: null, desc: '血' }, { id: 2, name: '血誓' }, null],
  }),
  get_kv_config: ok({
    magic_atrr_cfg: { cfg: { 1: { desc: '暴击' }, 2: null } },
    zaie_atrr_cfg: {
      cfg: {
        1: { name: '焚身', desc: null },
        2: { name: '焚身', desc: '代价' },
        3: { name: '孤注' },
      },
    },
  }),
});

const answerAll = (reply: object) =>
  Object.fromEntries(Object.keys(tables()).map((command) => [command, reply]));

describe.each([
  ['equipment', EquipmentTab, '长明'],
  ['sets', SuitList, '余烬'],
  ['skill words', ThreeAndFourWordTab, '暴击'],
  ['set bonuses', SuitAttrTab, '【余烬】'],
  ['disaster attributes', ZaieAttrTab, '【孤注】'],
  ['gems', GemTab, '沉星'],
])('the list of %s', (_, List, row) => {
  test('offers a retry after a refusal', async () => {
    const server = fakeServer(answerAll({ code: 500 }));
    renderApp(<List />);
    const retry = await screen.findByText('重试');
    expect(screen.queryByText(EMPTY)).toBeNull();

    Object.assign(server.commands, tables());
    fireEvent.press(retry);
    await screen.findByText(row);
    expect(screen.getByText('无更多数据')).toBeTruthy();
  });

  test.each([null, { list: null, suit_list: null, green_list: null }])(
    'is empty for %j',
    async (data) => {
      fakeServer(answerAll(ok(data)));
      renderApp(<List />);
      await screen.findByText(EMPTY);
      expect(screen.queryByText('无更多数据')).toBeNull();
    },
  );
});

test.each([
  ['a colour code', EquipmentTab, '148', '铁门', '长明'],
  ['a base attribute', EquipmentTab, '生命', '铁门', '长明'],
  ['a description', EquipmentTab, '旧', '铁门', '长明'],
  ['nothing in another case', EquipmentTab, 'fire', EMPTY, '铁门'],
  ['a text across two piece names', SuitList, '饰指', '逐风', '余烬'],
  ['no set by its bonus', SuitList, '疾行', EMPTY, '逐风'],
  ['a bonus', SuitAttrTab, '疾行', '【逐风】', '【余烬】'],
  ['a skill word by its career', ThreeAndFourWordTab, '骑士', '惩击', '暴击'],
  ['a magic attribute', ThreeAndFourWordTab, '暴', '暴击', '惩击'],
  ['a group by its second record', ZaieAttrTab, '代价', '【焚身】', '【孤注】'],
  ['a gem by its name only', GemTab, '血', '血誓', '沉星'],
])('a search finds %s', async (_, List, search, found, hidden) => {
  fakeServer(tables());
  renderApp(<List searchValue={search} />);
  await screen.findByText(found);
  expect(screen.queryByText(hidden)).toBeNull();
});

test('a set skips a missing piece and shows eight; its card greys the bonuses after the marker', async () => {
  fakeServer(tables());
  renderApp(<SuitList />);
  expect(await screen.findAllByText(/^部件/)).toHaveLength(8);

  fireEvent.press(screen.getByRole('button', { name: '部件8' }));
  await screen.findByText('旋风');
  expect(screen.getAllByLabelText('未激活')).toHaveLength(1);
  expect(screen.queryByText('已装备')).toBeNull();
});

test('the set detail lists every piece, and the marker shows nowhere', async () => {
  fakeServer(tables());
  renderApp(<SuitAttrTab />);
  fireEvent.press(await screen.findByText('【逐风】'));
  expect(await screen.findAllByText(/^部件/)).toHaveLength(9);
  expect(screen.queryByText('FakeItem', { includeHiddenElements: true })).toBeNull();
});

test('skill words without the magic attributes are not passed off as the whole list', async () => {
  const words = lateReply();
  fakeServer({ get_3and4_config: () => words.promise });
  renderApp(<ThreeAndFourWordTab />);
  await screen.findByText('加载中');
  words.resolve(tables().get_3and4_config);
  await screen.findByText('惩击');
  expect(screen.getByText('部分内容加载失败，下拉重试')).toBeTruthy();
});

test.each([
  [3, '沉星', 'get_equipment_config'],
  [9, '铁门', 'get_gem_config'],
  [undefined, '铁门', 'get_gem_config'],
])('tab %s opens on its own table and loads no other', async (tab, row, other) => {
  const server = fakeServer(tables());
  renderApp(<EncyclopediaScreen />, { route: 'encyclopediaScreen', params: { tab } });
  await screen.findByText(row);
  expect(server.sent(other)).toEqual([]);
});
