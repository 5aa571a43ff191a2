import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient, useInfiniteFetch, usePost } from './queries';
import { basePost } from './request';

jest.mock('./request');

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => queryClient.clear());

test('a command is cached under its name with the data of its reply', async () => {
  jest.mocked(basePost).mockResolvedValue({ code: 200, data: [3, 1] });
  const select = (list: number[]) => list.toSorted();
  const { result } = renderHook(() => usePost({ url: 'tabs' }, { initialData: [], select }), {
    wrapper,
  });
  expect(result.current.data).toEqual([]);
  await waitFor(() => expect(result.current.data).toEqual([1, 3]));
  expect(queryClient.getQueryData(['tabs'])).toEqual([3, 1]);
});

test('a rejection is the error of the query, without retries', async () => {
  jest.mocked(basePost).mockReset().mockRejectedValue(new Error('offline'));
  const { result } = renderHook(() => usePost({ url: 'a' }, { cacheKey: ['b'] }), { wrapper });
  await waitFor(() => expect(result.current.error).toEqual(new Error('offline')));
  expect(basePost).toHaveBeenCalledTimes(1);
  expect(queryClient.getQueryState(['b'])?.status).toBe('error');
});

test('pages are requested until one is not full', async () => {
  const sizes = [4, 4, 3];
  const fetcher = jest.fn(async (page?: number) => Array(sizes[(page ?? 1) - 1]).fill(page));
  const { result } = renderHook(() => useInfiniteFetch({ cacheKey: ['list'], fetcher }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.data?.flatData).toHaveLength(4));
  await act(() => result.current.fetchNextPage());
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data?.flatData).toHaveLength(11));
  expect(result.current.hasNextPage).toBe(false);
  expect(fetcher.mock.calls).toEqual([[undefined], [2], [3]]);
});
