import {
  formatContentInfo,
  getPlayTypeFromTags,
  getPlayTypeName,
  insertTitle,
  insertTopic,
  readTitle,
} from './content';

test('a build writes its title and topics before its text', () => {
  const text = insertTitle('T', insertTopic([{ name: 'A' }, { name: 'B' }], 'x'));
  expect(text).toBe('%T% #A# #B# x');
  expect(insertTopic([], 'x')).toBe(' x');
  expect(readTitle(text)).toBe('T');
  expect(readTitle('%T')).toBe('');
  expect(readTitle('%%T%')).toBe('T');
});

test('the first topic of a build is its career', () => {
  const topic = (text: string) => ({ type: 'topic', text });
  expect(formatContentInfo([topic('Quendir')])).toEqual({ topics: [] });
  expect(formatContentInfo([{ type: 'title', text: 'T' }, topic(''), topic('副本')])).toEqual({
    title: 'T',
    topics: ['副本'],
  });
});

test.each([
  [['TAGS-CAREER-1', 'TAGS-PLAYTYPE-ALL'], '挑战秘境'],
  [['TAGS-PLAYTYPE-ALL', 'TAGS-PLAYTYPE-8'], '圣迹战歌'],
  [['TAGS-PLAYTYPE-1'], ''],
  [undefined, '挑战秘境'],
])('the play type of %j is "%s"', (tags, name) =>
  expect(getPlayTypeName(getPlayTypeFromTags(tags))).toBe(name),
);
