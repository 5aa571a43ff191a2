import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { loadNextPage, queryClient, useCursorPages, usePost } from './queries';
import { basePost } from './request';

jest.mock('./request');

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => queryClient.clear());

test('a command is cached under its name with the data of its reply', async () => {
  jest.mocked(basePost).mockResolvedValue({ code: 200, data: [3, 1] });
  const select = (list: number[] | null) => list?.toSorted();
  const { result } = renderHook(() => usePost({ url: 'tabs' }, { select }), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual([1, 3]));
  expect(queryClient.getQueryData(['tabs'])).toEqual([3, 1]);
});

test.each([
  ['rejection', () => Promise.reject(new Error('busy'))],
  ['refusal', async () => ({ code: 500, message: 'busy' })],
])('a %s is the error of the query, without retries', async (_case, answer) => {
  jest.mocked(basePost).mockReset().mockImplementation(answer);
  const { result } = renderHook(() => usePost({ url: 'a' }), { wrapper });
  await waitFor(() => expect(result.current.error).toEqual(new Error('busy')));
  expect(basePost).toHaveBeenCalledTimes(1);
});

const loadPage = async (cursor: number) => ({ rows: [cursor], next: cursor ? 0 : 5 });
const openList = (fetcher = loadPage) =>
  renderHook(
    () =>
      useCursorPages({
        cacheKey: ['rows'],
        fetcher,
        rowsOf: ({ rows }) => rows,
        cursorOf: ({ next }) => next,
      }),
    { wrapper },
  );

test('a list that reports its end twice before it is rendered asks for one page', async () => {
  const fetcher = jest.fn(loadPage);
  const { result } = openList(fetcher);
  await waitFor(() => expect(result.current.rows).toEqual([0]));
  const list = result.current;
  act(() => [list, list].forEach(loadNextPage));
  await waitFor(() => expect(result.current.rows).toEqual([0, 5]));
  expect(fetcher.mock.calls).toEqual([[0], [5]]);
});

test('a list is cut to its first page once no screen shows it', async () => {
  const [first, second] = [openList(), openList()];
  await waitFor(() => expect(first.result.current.rows).toEqual([0]));
  act(() => loadNextPage(first.result.current));
  await waitFor(() => expect(first.result.current.rows).toEqual([0, 5]));
  const pages = () => queryClient.getQueryData<{ pages: unknown[] }>(['rows'])!.pages;
  second.unmount();
  expect(pages()).toHaveLength(2);
  first.unmount();
  expect(pages()).toHaveLength(1);
});
