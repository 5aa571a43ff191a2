import { COMMUNITY_PAGE_URL, NEW_USER_LANDING_URL } from '@/core/settings';

import { inviteShareConfig } from './invite';
import { amountText } from './rewards';
import { weekShareConfig } from './weekShareConfig';

test.each([
  [10000, '1万'],
  ['10000', '1万'],
  [20000, '20000'],
  [0, '1'],
  [undefined, '1'],
])('the amount %p is written %s', (count, written) => {
  expect(amountText(count)).toBe(written);
});

const DEFAULT_TITLE = '加入VorhalZanthe官方社区！学配装，每日领福利';

test.each([
  ['快来 https://a.test/x', '快来 ', 'https://a.test/x'],
  ['https://a.test', DEFAULT_TITLE, 'https://a.test'],
  ['快来https://a.test,https://b.test', '快来', 'https://a.test,'],
  ['快来', '快来', COMMUNITY_PAGE_URL],
  [null, DEFAULT_TITLE, COMMUNITY_PAGE_URL],
])('the share text %p gives a title and a link', (content, title, link) => {
  expect(weekShareConfig(content)).toMatchObject({ title, link });
});

test('an invitation link carries the nickname as one value, and no query without a code', () => {
  const info = { code: '012345', client: { shareUrl: 'https://a.test/new' } };
  expect(inviteShareConfig(info, 'a&b #=').link).toBe(
    'https://a.test/new?username=a%26b%20%23%3D&code=012345',
  );
  expect(inviteShareConfig(null).link).toBe(NEW_USER_LANDING_URL);
});
