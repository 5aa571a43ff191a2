import { basePost } from '@/core/request';
import { getZaieAttrConfig } from '@/data/encyclopedia/attributes';
import { starCountOf } from '@/data/encyclopedia/gemStars';
import { loadEquipments, loadGems, loadSuits } from '@/data/encyclopedia/queries';

jest.mock('@/core/request', () => ({ basePost: jest.fn() }));

const answer = (data: object) => jest.mocked(basePost).mockResolvedValue({ code: 200, data });

test('of two records with one name the later wins', async () => {
  answer({
    list: [
      { id: 3, name: 'a' },
      { id: 2, name: 'b' },
      { id: 1, name: 'a' },
    ],
  });
  expect(await loadEquipments()).toEqual([
    { id: 1, name: 'a' },
    { id: 2, name: 'b' },
  ]);

  const suit = (name: string, invs: number[]) => ({ name, invs });
  answer({ suit_list: [suit('a', []), suit('b', []), suit('a', [7, 8])], green_list: [{ id: 8 }] });
  expect(await loadSuits()).toEqual([
    { name: 'a', invs: [7, 8], invsList: [undefined, { id: 8 }] },
    { name: 'b', invs: [], invsList: [] },
  ]);
});

test('disaster attributes are grouped by name', async () => {
  answer({ zaie_atrr_cfg: { cfg: { 1: { name: 'a' }, 2: { name: 'b' }, 3: { name: 'a' } } } });
  expect(await getZaieAttrConfig()).toEqual([
    ['a', [{ name: 'a' }, { name: 'a' }]],
    ['b', [{ name: 'b' }]],
  ]);
});

test('gems go by star class, then by name backwards; class 3 has five stars', async () => {
  const classes = { five: '3', a: 2, b: '2', one: 1, odd: 'x', zero: 0 };
  answer({ list: Object.entries(classes).map(([name, startLimit]) => ({ name, startLimit })) });
  const gems = await loadGems();
  expect(gems.map((gem) => `${gem.name} ${starCountOf(gem)}`)).toEqual([
    'zero 1',
    'odd 1',
    'one 1',
    'b 2',
    'a 2',
    'five 5',
  ]);
});
