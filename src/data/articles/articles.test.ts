import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, waitFor } from '@testing-library/react-native';

import { BLOCK_ARTICLE_KEY, REVIEW_ARTICLE_KEY } from '@/core/storageKeys';
import { SocialApi } from '@/data/social/socialApi';
import { changePostEverywhere } from '@/data/timeline/patch';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makePost, makeProfile } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';
import { setPinned } from '@/testing/setPinned';

import { prefetchArticleHome } from './prefetchArticleHome';
import { useArticleDetail } from './useArticleDetail';
import { useArticleList } from './useArticleList';
import { useFaceCfg } from './useFaceCfg';

const article = (message_id: string, column = 'news') =>
  makePost({ message_id, columns: [column] });

test('a column has its own pinned articles first and once, and leaves out the blocked', async () => {
  await AsyncStorage.setItem(BLOCK_ARTICLE_KEY, '["blocked"]');
  setPinned('articles', [article('late'), article('elsewhere', 'guide'), article('top')]);
  const pages = [
    { data: [article('a'), article('blocked')], next_cursor: 1 },
    { data: [article('late'), article('b')], next_cursor: 1 },
  ];
  fakeServer({}, { [SocialApi.ScanColumn]: ({ cursor }: { cursor: number }) => pages[cursor] });
  const { result } = renderAppHook(() => useArticleList('news'));
  const ids = () => result.current.list.map(({ message_id }) => message_id);
  await waitFor(() => expect(ids()).toEqual(['top', 'late', 'a']));

  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(ids()).toEqual(['top', 'late', 'a', 'b']));
  expect(result.current.hasNextPage).toBe(false);

  act(() => changePostEverywhere('top', () => ({ comment_count: 7 })));
  await waitFor(() => expect(result.current.list[0].comment_count).toBe(7));
});

test('the first column, fetched during the splash, shows without another request', async () => {
  const tabs = [
    { _id: 'guide', order: 2 },
    { _id: 'news', order: 1 },
  ];
  const server = fakeServer(
    { information_get_all_tabs: ok({ tabs }) },
    { [SocialApi.ScanColumn]: { data: [article('a')] } },
  );
  await prefetchArticleHome();
  const { result } = renderAppHook(() => useArticleList('news'));
  expect(result.current.list).toHaveLength(1);
  await act(async () => {});
  expect(server.sent(SocialApi.ScanColumn)).toHaveLength(1);
});

test('an article under review is read from its stored copy', async () => {
  await AsyncStorage.setItem(REVIEW_ARTICLE_KEY, JSON.stringify(makePost({ content: 'draft' })));
  const server = fakeServer();
  const { result } = renderAppHook(() => useArticleDetail('post-1', true));
  await waitFor(() => expect(result.current.article?.content).toBe('draft'));
  expect(server.sent(SocialApi.GetTimeline)).toEqual([]);
});

describe('the activity pop-up', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const firstPublish = ok({ imgUrl: 'a.jpg', link: 'https://a/apphelperpublishact-20230423/' });

  test.each([
    ['shows without a link', ok({ imgUrl: 'a.jpg' }), 'appHelperFirstPublish', true],
    ['needs a picture', ok({ link: 'https://a' }), 'other', false],
    ['needs an accepted reply', { code: 900, data: { imgUrl: 'a.jpg' } }, 'other', false],
    ['shows what another account completed', firstPublish, '8-appHelperFirstPublish', true],
    ['skips what this account completed', firstPublish, '7-appHelperFirstPublish', false],
    ['skips what this phone completed', firstPublish, 'appHelperFirstPublish', false],
  ])('%s', async (_case, reply, storedKey, shows) => {
    await AsyncStorage.setItem(storedKey, 'done');
    fakeServer({ get_face_photo_config: reply });
    const { result } = renderAppHook(useFaceCfg, { user: makeProfile({ appuid: 7 }) });
    await act(() => jest.advanceTimersByTimeAsync(1400));
    expect(result.current.faceShow).toBe(false);
    await act(() => jest.advanceTimersByTimeAsync(200));
    expect(result.current.faceShow).toBe(shows);
  });

  test('does not come again when a login rebuilds the screens', async () => {
    fakeServer({ get_face_photo_config: ok({ imgUrl: 'a.jpg' }) });
    for (const shows of [true, false]) {
      const { result, unmount } = renderAppHook(useFaceCfg);
      await act(() => jest.advanceTimersByTimeAsync(2000));
      expect(result.current.faceShow).toBe(shows);
      unmount();
    }
  });
});
