import { act, screen } from '@testing-library/react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { queryClient } from '@/core/queries';
import { SocialApi } from '@/data/social/socialApi';
import { setJuniorProtectEnabled } from '@/store/slices/runtime';
import { store } from '@/store/store';
import { fakeServer, lateReply } from '@/testing/fakeServer';
import { makeComment, makePost } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { ArticleDetailScreen } from './ArticleDetailScreen';
import { findBodyPictures } from './bodyPictures';

jest.mock('@/platform/videoView', () => ({}));

const articleOf = (text: string) =>
  makePost({
    category: 'information',
    extra: JSON.stringify({ contentInfo: [{ type: 'text', text }] }),
  });
const openArticle = () =>
  renderApp(<ArticleDetailScreen />, { route: 'articleDetailScreen', params: { id: 'post-1' } });

test.each([
  ['an adult gets', false],
  ['junior mode hides', true],
])('%s the comments, the reply bar, following and reporting', async (_who, isJunior) => {
  store.dispatch(setJuniorProtectEnabled(isJunior));
  fakeServer(
    {},
    {
      [SocialApi.GetTimeline]: articleOf('<p>正文</p>'),
      [SocialApi.GetComment]: { data: { comments: [makeComment({ content: '沙发' })] } },
    },
  );
  openArticle();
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
  const article = { ...articleOf('<p>正文</p>'), like_count: 92 };
  const server = fakeServer({}, { [SocialApi.GetTimeline]: article });
  const { unmount } = openArticle();
  await screen.findByText('正文');
  unmount();

  const late = lateReply();
  server.social[SocialApi.GetTimeline] = () => late.promise;
  openArticle();
  await screen.findByText('92');
  await act(async () => late.resolve(reply()));
  await screen.findByText(text);
});

test('the words of elements unknown to the renderer show, in colours that can be read', async () => {
  const html =
    '<font color="#ff0000">红字</font><o:p>文档</o:p><center>居中</center><details>更多</details>' +
    '<p style="background: #fff; color: #111">黑字</p><script>脚本</script>';
  fakeServer({}, { [SocialApi.GetTimeline]: articleOf(html) });
  openArticle();
  await screen.findByText('黑字');
  for (const text of ['文档', '居中', '更多']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('脚本')).toBeNull();
  expect(screen.getByText('红字')).toHaveStyle({ color: '#ff0000' });
  expect(screen.getByText('黑字')).toHaveStyle({ color: styleConfig.text.color.$default });
});

test('a text that fails to render costs only itself, until it is corrected', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const server = fakeServer(
    {},
    {
      [SocialApi.GetTimeline]: articleOf('<div>'.repeat(20_000)),
      [SocialApi.GetComment]: { data: { comments: [makeComment({ content: '沙发' })] } },
    },
  );
  openArticle();
  await screen.findByText('沙发');
  expect(screen.getByText('错误的数据')).toBeTruthy();

  server.social[SocialApi.GetTimeline] = articleOf('<p>正文</p>');
  await act(() => queryClient.refetchQueries());
  await screen.findByText('正文');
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
