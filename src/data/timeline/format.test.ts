import type { TimelineItem } from '@/core/records/social';

import { removeTopicStrInTimeline } from './format';

jest.mock('@/core/reportLog', () => ({ reportLog: jest.fn() }));

const post = (fields: Partial<TimelineItem>) =>
  ({ category: 'community', columns: [], extra: '', ...fields }) as TimelineItem;
const topics = (...names: string[]) => JSON.stringify({ topics: names.map((name) => ({ name })) });
const contest = ['COMMUNITY-CAREER-ALL', 'COMMUNITY-CAREER-2'];

test.each([
  ['topics before the text', { content: '#a# #bc#hello', extra: topics('a', 'bc') }, 'hello'],
  ['a topic of two code units', { content: '#😀#hello', extra: topics('😀') }, 'hello'],
  ['no topics', { content: '#a#hello', extra: '{}' }, '#a#hello'],
  ['extra that is no JSON', { content: '#a#hello', extra: '{' }, '#a#hello'],
  ['extra that is no record', { content: 'hello', extra: 'null' }, 'hello'],
  [
    'topics that are no list',
    { content: '#a#hello', extra: '{"topics":{"length":1}}' },
    '#a#hello',
  ],
  [
    'a topic that is none',
    { content: '#a#hello', extra: '{"topics":[null,{"name":"a"}]}' },
    'hello',
  ],
  ['no content', { extra: topics('a') }, ''],
  [
    'a contest post',
    { content: '#词条共创# x', extra: JSON.stringify({ content: 'x' }), columns: contest },
    'x',
  ],
  [
    'a build with columns',
    { content: '%T% #a# x', category: 'build', columns: ['BUILD-CAREER-ALL'], extra: '{}' },
    '%T% #a# x',
  ],
])('shows the text of a post with %s', (_case, fields, shown) => {
  expect(removeTopicStrInTimeline(post(fields)).showContent).toBe(shown);
});

test('a post without extra has no topics and no region', () => {
  expect(removeTopicStrInTimeline(post({}))).toMatchObject({ topics: [], ipInfo: {} });
});
