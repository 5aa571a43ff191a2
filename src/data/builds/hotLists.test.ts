import { waitFor } from '@testing-library/react-native';

import { SocialApi } from '@/data/social/socialApi';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makePost } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { useHotBuilds } from './hotLists';

function load(ids: string[]) {
  const bds = ids.map((message_id, place) => ({ message_id, useCount: 90 - place }));
  fakeServer(
    { build_bdrank_get_hot_by_item: ok({ bds }) },
    {
      [SocialApi.GetTimeline]: async ({ message_id }) => {
        if (message_id === 'lost') throw new Error('no answer');
        if (message_id === 'slow') await new Promise((resolve) => setTimeout(resolve, 10));
        return makePost({ message_id });
      },
    },
  );
  return renderAppHook(() => useHotBuilds('BDRANK-LINV', 1)).result;
}

test("hot builds keep the server's order, each once, without those that fail", async () => {
  const hot = load(['slow', 'lost', 'quick', 'slow']);
  await waitFor(() => expect(hot.current.data).toBeDefined());
  expect(hot.current.data!.map((post) => [post.message_id, post.config_server])).toEqual([
    ['slow', { rank_score: 90 }],
    ['quick', { rank_score: 88 }],
  ]);
});

test.each([
  [['lost'], 'error'],
  [[], 'success'],
])('the hot builds %j end as %s', async (ids, status) => {
  const hot = load(ids);
  await waitFor(() => expect(hot.current.status).toBe(status));
});

test.each([
  [{ code: 701 }, 'error'],
  [ok(null), 'success'],
])('the reply %j ends the hot builds as %s', async (reply, status) => {
  fakeServer({ build_bdrank_get_hot_by_item: reply });
  const { result } = renderAppHook(() => useHotBuilds('BDRANK-LINV', 1));
  await waitFor(() => expect(result.current.status).toBe(status));
});
