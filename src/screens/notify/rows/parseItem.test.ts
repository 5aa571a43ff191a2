import type { NotifyItem } from '@/core/records/notify';
import { makeComment, makePost, makeUser } from '@/testing/records';

import { getCite } from './notification';
import { parseItem, type CitingGroup } from './parseItem';

const id = 'post-1';
const mine = makeComment({ comment_id: 'mine', content: '我的评论' });
const comment = makeComment();
const reply = makeComment({ reply_to_comment_id: 'mine' });
const post = (category: string) =>
  category === 'set'
    ? makePost({ category: 'bdrank', comments: [mine], extra: '{"bdLogInfo":{}}' })
    : makePost({ category, comments: [mine] });
const thread = { messageId: id, comment: mine };
const marked = (record = comment) => ({ targetComment: { ...record, isTarget: true } });
const buildExtra = (...contentInfo: object[]) => JSON.stringify({ contentInfo });

const parse = (group: CitingGroup, notify_type: number, fields: Partial<NotifyItem>) =>
  parseItem(group, { notify_id: 1, ts: 1, notify_type, ...fields });

test.each([
  ['a picture without text', { content: '', media_type: 2 }, '[我的图片动态]'],
  ['a video without text', { content: '', media_type: 3 }, '[我的视频动态]'],
  ['nothing at all', { content: '', media_type: 1 }, ''],
  ['a build', { category: 'build', extra: buildExtra({ type: 'text', text: '抗寒' }) }, '抗寒'],
  ['a build without text', { category: 'build', extra: buildExtra() }, '[我的配装]'],
  ['a build whose extra is null', { category: 'build', extra: 'null' }, '[我的配装]'],
])('cites %s', (_case, fields, cite) => {
  expect(getCite(makePost(fields))).toBe(cite);
});

test.each([
  ['community', comment, '评论了我的动态', 'newsDetailScreen', { id }],
  ['build', comment, '评论了我的配装', 'bdDetailScreen', { id }],
  ['community', reply, '回复了我的评论', 'newsCommentsScreen', thread],
  ['build', reply, '回复了我的评论', 'bdCommentsScreen', thread],
  ['gamespecial', reply, '回复了我的评论', 'newsCommentsScreen', thread],
  ['information', reply, '回复了我的评论', 'articleCommentDetailScreen', thread],
  ['bdrank', reply, '回复了我的评论', 'bdCommentsScreen', thread],
  ['set', reply, '回复了我的评论', 'mijiDetailScreen', { id }],
])(
  '%#: only the quote of a comment under "%s" marks it',
  (category, record, action, screen, params) => {
    const row = parse('comment', 1, { timeline: post(category), comment_response: record });
    expect(row.actionDesc).toBe(action);
    expect(row.citeLocation).toEqual({ route: [screen, params] });
    expect(row.quoteLocation).toEqual({ route: [screen, { ...params, ...marked(record) }] });
  },
);

test.each([
  ['community', 'newsDetailScreen'],
  ['gamespecial', 'newsDetailScreen'],
  ['information', 'articleDetailScreen'],
  ['build', 'bdDetailScreen'],
  ['set', 'mijiDetailScreen'],
])('a liked comment under "%s" opens %s', (category, screen) => {
  const row = parse('like', 12, { timeline: post(category), comment_response: comment });
  expect(row.actionDesc).toBe('点赞了我的评论');
  expect(row.citeLocation).toEqual({ route: [screen, { id, ...marked() }] });
});

test.each([
  [
    'the answered comment',
    parse('comment', 1, { timeline: makePost(), comment_response: reply }),
    { cite: '该评论已删除', quoteLocation: { toast: '该评论已被删除' } },
  ],
  [
    'the reposted post',
    parse('comment', 16, { user: makeUser() }),
    { cite: '', citeLocation: { toast: '该动态已被删除' } },
  ],
  ['the commented post', parse('comment', 1, {}), { actionDesc: '', citeLocation: undefined }],
  ['the liked post', parse('like', 2, {}), { citeLocation: undefined, userLocation: undefined }],
  [
    'the player who saved',
    parse('bd', 100, {}),
    {
      name: '匿名用户',
      cite: '[我的配装]',
      userLocation: { toast: '该用户是匿名用户，无法查看其信息' },
    },
  ],
])('opens nothing when %s is gone', (_case, row, expected) => {
  expect(row).toMatchObject(expected);
});
