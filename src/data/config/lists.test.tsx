import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { queryClient } from '@/core/queries';
import { basePost } from '@/core/request';
import { getTagList, setTagList } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

import { useBanners } from './useBanners';
import { useTagList } from './useTagList';

jest.mock('@/core/request');
// The hooks update synchronously; otherwise a test for "unchanged" would assert too early.
notifyManager.setScheduler((notify) => notify());

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
const answer = (data?: object) => jest.mocked(basePost).mockResolvedValue({ code: 200, data });
const tab = (name: string, order: number) => ({ _id: name, name, order });

afterEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

test('the columns of the articles are stored in their order', async () => {
  answer({ tabs: [tab('c', 2), tab('a', 1), tab('b', 1)] });
  renderHook(useTagList, { wrapper });
  await waitFor(() =>
    expect(getTagList(store.getState()).map(({ name }) => name)).toEqual(['a', 'b', 'c']),
  );
});

test('a reply without columns leaves the stored ones', async () => {
  store.dispatch(setTagList([tab('a', 1)]));
  answer();
  renderHook(useTagList, { wrapper });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(getTagList(store.getState())).toEqual([tab('a', 1)]);
});

test('every category finds its banners in one reply', async () => {
  const row = (category: string, url: string) => ({ category, url, picUrl: '' });
  answer({ rows: [row('build', '1'), row('information', '2'), row('build', '3')] });
  const { result } = renderHook(
    () => ['build', 'information', 'community'].map((name) => useBanners(name).banners.length),
    { wrapper },
  );
  await waitFor(() => expect(result.current).toEqual([2, 1, 0]));
  expect(basePost).toHaveBeenCalledTimes(1);
});

test.each([[{}], [[null]]])('the rows %j yield no banners and do not throw', async (rows) => {
  answer({ rows });
  const { result } = renderHook(() => useBanners('build'), { wrapper });
  await act(() => result.current.refetch());
  expect(result.current.banners).toEqual([]);
});

test('the banners stay when a refresh is refused', async () => {
  answer({ rows: [{ category: 'build', url: '1', picUrl: '' }] });
  const { result } = renderHook(() => useBanners('build'), { wrapper });
  await waitFor(() => expect(result.current.banners).toHaveLength(1));
  answer(undefined);
  await act(() => result.current.refetch());
  expect(result.current.banners).toHaveLength(1);
});
