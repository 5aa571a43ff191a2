import { act, screen } from '@testing-library/react-native';

import { SocialApi } from '@/data/social/socialApi';
import { setJuniorProtectEnabled } from '@/store/slices/runtime';
import { store } from '@/store/store';
import { fakeServer, lateReply } from '@/testing/fakeServer';
import { makeComment, makePost } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { ArticleDetailScreen } from './ArticleDetailScreen';
import { findBodyPictures } from './bodyPictures';

jest.mock('@/platform/videoView', () => ({}));

test.each([
  ['an adult gets', false],
  ['junior mode hides', true],
])('%s the comments, the reply bar, following and reporting', async (_who, isJunior) => {
  store.dispatch(setJuniorProtectEnabled(isJunior));
  const extra = JSON.stringify({ contentInfo: [{ type: 'text', text: '<p>正文</p>' }] });
  fakeServer(
    {},
    {
      [SocialApi.GetTimeline]: makePost({ category: 'information', extra }),
      [SocialApi.GetComment]: { data: { comments: [makeComment({ content: '沙发' })] } },
    },
  );
  renderApp(<ArticleDetailScreen />, { route: 'articleDetailScreen', params: { id: 'post-1' } });
  await screen.findByText('正文');
  if (!isJunior) await screen.findByText('沙发');

  const social = [
    ...['沙发', '最热', '请输入评论', /关注/].map((text) => screen.queryAllByText(text)),
    screen.queryAllByLabelText('更多'),
  ];
  expect(social.map((found) => found.length > 0)).toEqual(social.map(() => !isJunior));
});

test.each([
  ['stays when the reply is lost', () => Promise.reject(new Error('lost')), '正文'],
  ['goes when it was deleted', () => ({}), '文章不存在'],
])('an article read before has its counts at once, and %s', async (_case, reply, text) => {
  const extra = JSON.stringify({ contentInfo: [{ type: 'text', text: '<p>正文</p>' }] });
  const article = makePost({ category: 'information', extra, like_count: 92 });
  const server = fakeServer({}, { [SocialApi.GetTimeline]: article });
  const open = () =>
    renderApp(<ArticleDetailScreen />, { route: 'articleDetailScreen', params: { id: 'post-1' } });
  const { unmount } = open();
  await screen.findByText('正文');
  unmount();

  const late = lateReply();
  server.social[SocialApi.GetTimeline] = () => late.promise;
  open();
  await screen.findByText('92');
  await act(async () => late.resolve(reply()));
  await screen.findByText(text);
});

test.each([
  [
    '<IMG alt="a" SRC="https://a/1.jpg"><p><img src=\'//a/2.jpg\'>',
    ['https://a/1.jpg', 'https://a/2.jpg'],
  ],
  ['<img src="https://a/1.jpg?w=1&amp;h=2">', ['https://a/1.jpg?w=1&h=2']],
  ['<img src="file:///etc/hosts"><img src="user_info"><img><script src="https://a/x.js">', []],
])('the viewer gets the pictures of %s', (html, urls) => {
  expect(findBodyPictures(html).map(({ url }) => url)).toEqual(urls);
});
