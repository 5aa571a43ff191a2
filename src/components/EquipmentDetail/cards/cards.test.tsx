import { fireEvent, screen } from '@testing-library/react-native';

import { renderApp } from '@/testing/renderApp';

import { FormatText } from '../FormatText';
import type { CardItem } from '../slots';
import { AmuletCard } from './AmuletCard';
import { GemCard } from './GemCard';
import { MainEquipmentCard } from './MainEquipmentCard';
import { MoonEaterCard } from './MoonEaterCard';
import { SkillCard } from './SkillCard';
import { SubEquipmentCard } from './SubEquipmentCard';

const GREY = '#525151ff';
const attrs = ['一', 'FakeItem', '二', 'FakeItem', '三'];
const socketed: CardItem = {
  type: 'main',
  hasLegendGemHole: true,
  legendGem: { legendGemAttr: attrs },
};

const greyLines = () =>
  ['一', '二', '三'].filter((line) =>
    [screen.getByText(line).props.style].flat(9).some((style) => style?.color === GREY),
  );

it.each([
  ['an item alternates', <MainEquipmentCard key={0} item={socketed} />, 1, ['二']],
  ['a gem dims only the marks', <GemCard key={1} item={socketed} />, 2, []],
  [
    'a set greys all after the first',
    <SubEquipmentCard
      key={2}
      item={{ type: 'sub', suitid: '7' }}
      suits={[
        { id: 6, name: '别的套装' },
        { id: 7, name: '套装', attrs },
      ]}
    />,
    2,
    ['二', '三'],
  ],
])('at the inactive markers, the card of %s', (_, card, dimMarks, grey) => {
  renderApp(card);
  expect(screen.getAllByLabelText('未激活')).toHaveLength(dimMarks);
  expect(greyLines()).toEqual(grey);
  expect(screen.queryByText('FakeItem')).toBeNull();
});

it("colours each run of a text, whatever the caller's style says", () => {
  renderApp(<FormatText content="前@#211中#E后" defaultColor="#111" style={{ color: 'red' }} />);
  expect(screen.getByText('前')).toHaveStyle({ color: '#111' });
  expect(screen.getByText('中')).toHaveStyle({ color: '#6f614dff' });
  expect(screen.getByText('后')).toHaveStyle({ color: '#111' });
});

it('leaves out what an item lacks', () => {
  renderApp(
    <MainEquipmentCard
      item={{
        type: 'main',
        inventoryName: '角盔',
        strengthenLevel: 0,
        hasLegendGemHole: true,
        innateAttr: [],
        curseInnateDeBuff: ['诅咒'],
        canEquipLevel: 60,
        canEquipGodLv: 0,
      }}
    />,
  );
  for (const text of ['角盔', '未镶嵌', '等级限制：60级']) screen.getByText(text);
  expect(screen.queryByText(/加成属性|灾厄属性|诅咒|评分|^0$/)).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});

it('gives an item of no set no set bonuses', () => {
  renderApp(<SubEquipmentCard item={{ type: 'sub' }} suits={[{ name: '套装', attrs }]} />);
  expect(screen.queryByText('套装属性')).toBeNull();
});

it.each([
  ['main', 2],
  ['sub', 3],
] as const)('breaks down the score of a %s item', (type, dashes) => {
  const Card = type === 'main' ? MainEquipmentCard : SubEquipmentCard;
  renderApp(<Card item={{ type, totalAttrValue: 90, baseAttrValue: 0, gemMark: 0 }} />);
  fireEvent.press(screen.getByLabelText('查看评分详情'));
  expect(screen.getAllByText('-')).toHaveLength(dashes);
  expect(screen.getAllByText('0')).toHaveLength(1);
});

it("shows a skill's cooldown of 0, but no level of 0, and one word of each tag", () => {
  renderApp(<SkillCard item={{ cd: 0, level: 0, tags: ['@#100输出#E其余', '', '位移'] }} />);
  for (const text of ['冷却时间: 0 秒', '输出', '位移']) screen.getByText(text);
  expect(screen.queryByText(/级|其余/)).toBeNull();
});

it.each([
  ['null', null],
  ['a list of null', [null]],
])('renders every card when each list is %s and the quality unknown', (_, list) => {
  const lists =
    'battleLevel innateAttr magicAttr legendAttr curseInnateBuff curseInnateDeBuff milestoneAttr normalGems specialAttr attrs tags legendGemAttr inventoryDescs';
  const odd = Object.fromEntries(lists.split(' ').map((name) => [name, list]));
  const item = { ...odd, inventoryColor: 99, hasLegendGemHole: true, legendGem: odd, suitid: 1 };
  renderApp(
    <>
      <MainEquipmentCard item={{ ...item, type: 'main' }} />
      <GemCard item={{ ...item, type: 'main' }} />
      <SubEquipmentCard item={{ ...item, type: 'sub' }} suits={[{ ...odd, id: 1, name: '套' }]} />
      <AmuletCard item={{ ...odd, type: 'amulet' }} />
      <MoonEaterCard item={odd} />
      <SkillCard item={odd} />
    </>,
  );
  expect(screen.getAllByRole('header')).toHaveLength(6);
});
