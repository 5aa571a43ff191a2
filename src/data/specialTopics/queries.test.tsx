import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { setStorageItem } from '@/core/storage';
import { SHIELD_TIMELINE_LIST_KEY } from '@/core/storageKeys';
import { getTimeLineByColumn } from '@/data/social/commands';

import { useColumnInfo, useSpecialColumnList } from './queries';

jest.mock('@/data/social/commands');

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const posts = (...ids: string[]) =>
  ids.map((message_id) => ({ message_id, content: '' }) as TimelineItem);

afterEach(() => {
  jest.clearAllMocks();
  queryClient.clear();
});

test("an event's list leaves out shielded posts, and ends without a cursor", async () => {
  await setStorageItem(SHIELD_TIMELINE_LIST_KEY, ['b']);
  jest
    .mocked(getTimeLineByColumn)
    .mockImplementation(async ({ cursor }) =>
      cursor ? { data: posts('c'), next_cursor: 0 } : { data: posts('a', 'b'), next_cursor: 7 },
    );
  const { result } = renderHook(
    () => useSpecialColumnList({ category: 'gamespecial', column: '301' }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  expect(result.current.posts.map(({ message_id }) => message_id)).toEqual(['a', 'c']);
});

test('nothing is requested for an event without category and column', () => {
  renderHook(() => [useColumnInfo(), useSpecialColumnList({ category: '', column: '' })], {
    wrapper,
  });
  expect(getTimeLineByColumn).not.toHaveBeenCalled();
});
