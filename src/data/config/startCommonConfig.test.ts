import { queryClient } from '@/core/queries';
import { CacheKey } from '@/data/social/cacheKey';
import { SocialApi } from '@/data/social/socialApi';
import { prefetchLatestPosts } from '@/data/timeline/queries';
import { fakeServer, ok } from '@/testing/fakeServer';

import { startCommonConfig } from './startCommonConfig';

/** Replies arrive in the order of their requests. */
const inTurn = (reply: object) => () => new Promise((resolve) => setTimeout(resolve, 0, reply));

// Its timers would keep Jest running.
afterAll(() => queryClient.clear());

test('a feed that loads at a login has the pinned post from the first', async () => {
  const top_news_list = { data: [{ message_id: 'pinned' }] };
  fakeServer(
    { get_kv_config: ok({ top_news_list }) },
    {
      [SocialApi.GetTimeline]: inTurn({ message_id: 'pinned' }),
      [SocialApi.GetFullServerTimeline]: inTurn({ data: [{ message_id: 'latest' }] }),
    },
  );
  const { getTopListDetail } = startCommonConfig();
  await getTopListDetail();
  queryClient.clear();

  await Promise.all([getTopListDetail(), prefetchLatestPosts()]);
  const queryKey = [CacheKey.GetTimeLineListByTime];
  const [[, feed]] = queryClient.getQueriesData({ queryKey });
  expect(feed).toMatchObject({
    pages: [{ data: [{ message_id: 'pinned' }, { message_id: 'latest' }] }],
  });
});
