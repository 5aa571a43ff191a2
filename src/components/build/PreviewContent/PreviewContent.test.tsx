import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { EquipmentType } from '@/core/enums/equipment';
import type { BuildInfo } from '@/core/records/equipment';
import { fakeServer, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { PreviewContent } from './PreviewContent';

// The first card to open loads the whole equipment kit.
jest.setTimeout(20_000);

const worn = (inventoryPosition: EquipmentType, inventoryName: string, more?: object) => ({
  inventoryId: inventoryPosition,
  inventoryPosition,
  inventoryName,
  inventoryIcon: 'item.webp',
  ...more,
});
const withGem = (legendGemName: string) => ({
  legendGem: { legendGemName, legendGemIcon: 'gem.webp' },
});

const build: BuildInfo = {
  avatar: { name: '岑灯', career: 4, lv: 60, godLv: 0 },
  inventory_list: [
    worn(EquipmentType.MainHand, '长弓', withGem('月泪')),
    worn(EquipmentType.Helmet, '角盔', { ...withGem('日核'), inventoryIcon: '' }),
    worn(EquipmentType.Cloth, '没穿的衣服', { inventoryId: 0 }),
    worn(EquipmentType.Leg, '护腿'),
    worn(EquipmentType.Shoe, '软靴'),
    worn(EquipmentType.Necklace, '坠子'),
    worn(EquipmentType.Bracelet, '银镯'),
  ],
  skill_list: [
    { id: 1, name: '连射', icon: 'a.webp' },
    {},
    { id: 2, name: '火雨', icon: 'b.webp' },
  ],
  suits: [
    { name: '@#126巡林', inventoryIds: [1, 2], attrs: ['两件生效', 'FakeItem', '四件生效'] },
    { name: '孤品', inventoryIds: [3] },
    { name: '霜原', inventoryIds: [4, 5, 6], attrs: ['霜原生效'] },
  ],
  tailsman: { name: '护符', icon: 'amulet.webp' },
};

function show(props?: Partial<ComponentProps<typeof PreviewContent>>) {
  const server = fakeServer({ build_inventory_detail: ok(build), build_skill_detail: ok(build) });
  renderApp(<PreviewContent buildId="b1" messageId="m1" buildInfo={build} {...props} />);
  return server;
}

const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** Side pages are hidden from queries, as from a screen reader. */
const findCard = (name: string) => screen.findByRole('header', { name });
const isOpen = () => screen.UNSAFE_queryAllByProps({ 'aria-modal': true }).length > 0;

it.each([
  ['裤子', '护腿'],
  ['主手', '长弓'],
  ['鞋', '软靴'],
  ['主手的宝石', '月泪'],
  ['护身符', '护符'],
  ['火雨', '火雨'],
])('opens the card of "%s" at the first tap', async (tile, name) => {
  show();
  tap(tile);
  await findCard(name);
});

it('fetches the details once, and not before a tap', async () => {
  const server = show();
  expect(server.sent('build_inventory_detail')).toEqual([]);
  tap('主手');
  await findCard('长弓');
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(isOpen()).toBe(false);
  tap('项链');
  await findCard('坠子');
  expect(server.sent('build_inventory_detail')).toEqual([{ buildid: 'b1', messageId: 'm1' }]);
  expect(server.sent('build_skill_detail')).toEqual([]);
});

it.each([
  ['build_inventory_detail', { code: 500 }, '主手', '长弓'],
  ['build_inventory_detail', { code: 701 }, '主手', '长弓'],
  ['build_inventory_detail', ok(null), '主手', '长弓'],
  ['build_skill_detail', { code: 500 }, '火雨', '火雨'],
])('offers a retry when %s answers %j', async (command, reply, tile, name) => {
  const server = show();
  server.commands[command] = reply;
  tap(tile);
  await screen.findByText('加载失败');
  server.commands[command] = ok(build);
  tap('重试');
  await findCard(name);
  expect(screen.queryByText('加载失败')).toBeNull();
});

it('opens nothing for an empty place, an item without an icon, or in a share picture', () => {
  show();
  for (const name of ['衣服，未装备', '头', '裤子的宝石，未镶嵌', '技能，未装备']) tap(name);
  expect(isOpen()).toBe(false);
  screen.rerender(<PreviewContent shareView buildId="b1" buildInfo={build} />);
  for (const button of screen.getAllByRole('button')) expect(button).toBeDisabled();
});

it.each([
  [undefined, false, false],
  [-2, false, false],
  [-1, true, false],
  [0, true, true],
])('stance %s: says two weapons %s, shows their places %s', (weaonPose, says, shows) => {
  show({ buildInfo: { ...build, avatar: { ...build.avatar, weaonPose } } });
  expect(!!screen.queryByText('双武器')).toBe(says);
  expect(!!screen.queryByLabelText('手镯')).toBe(shows);
  expect(!!screen.queryByLabelText('主手2，未装备')).toBe(shows);
});

it('lists the sets of two pieces or more with their active bonuses', () => {
  show();
  screen.getByText('两件生效');
  expect(screen.queryByText(/孤品|四件生效/)).toBeNull();
  screen.getByText('巡林');
  screen.getByText('(2)');
  fireEvent.press(screen.getByText('霜原'));
  screen.getByText('霜原生效');
  expect(screen.queryByText('两件生效')).toBeNull();
});

it('shows no role, gems or talisman for a ranked build', () => {
  show({ isBdRank: true });
  expect(screen.queryByText(/岑灯|传奇宝石|护身符/)).toBeNull();
});

it.each([[null], [[null]]])('shows empty places when the lists are %p', (list) => {
  const odd = { avatar: null, tailsman: null, inventory_list: list, skill_list: list, suits: list };
  show({ buildInfo: odd as unknown as BuildInfo });
  screen.getByLabelText('头，未装备');
  screen.getByLabelText('护身符，未装备');
});
