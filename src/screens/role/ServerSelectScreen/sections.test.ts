import { toSections } from './sections';

const servers = [
  { h: 1, n: '双子', pinyin: 'shuangzi' },
  { h: 2, n: '阿尔A区', pinyin: 'aerAqu' },
  { h: 3, n: '山河', pinyin: 'shanhe' },
];

test.each([
  ['', { S: ['双子', '山河'], A: ['阿尔A区'] }],
  ['ER', { A: ['阿尔A区'] }],
  ['A', { S: ['双子', '山河'], A: ['阿尔A区'] }],
  ['山', { S: ['山河'] }],
  ['a区', {}],
])('%p finds servers by name and by pinyin, in their own order', (keyword, expected) => {
  const found = toSections(servers, keyword).map(({ title, data }) => [
    title,
    data.map(({ serverName }) => serverName),
  ]);
  expect(found).toEqual(Object.entries(expected));
});
