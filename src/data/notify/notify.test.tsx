import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AccountChanged, setActiveAccount } from '@/core/activeLogin';
import { queryClient } from '@/core/queries';
import { getNotifyState, getNotifyV2 } from '@/data/social/commands';
import type { MailRecord } from '@/social/sdk/modules/chat/mailRecords';
import { ingamechatV4 } from '@/social/zelkorSDK';
import { getUnReadNotifyCountInfo, setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { store } from '@/store/store';

import { markAllMailsRead } from './mails';
import type { DNotifyType } from './types';
import { markReadMailV4, getMailUnreadNumV4, getUnreadNotifyCount } from './unread';
import { useNotifyList } from './useNotifyList';

jest.mock('@/data/social/commands');
jest.mock('@/data/social/connection');
jest.mock('@/social/zelkorSDK', () => ({
  ingamechatV4: {
    getMailUnreadNumV4: jest.fn(),
    getMailListV4: jest.fn(),
    getMailListOnRangeV4: jest.fn(async () => ({ data: [] })),
    markReadMailV4: jest.fn(async () => {}),
  },
}));
notifyManager.setScheduler((notify) => notify());

const counts = () => getUnReadNotifyCountInfo(store.getState());
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const openList = (type: string) =>
  renderHook(() => useNotifyList({ type: type as DNotifyType }), { wrapper }).result;

afterEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

test.each([
  ['sums of a group, 99 at most', { 1: 60, 16: 50, 2: 3, 9: 7 }, { comment: 99, like: 3 }],
  ['favourites and saves', { 100: 2, 14: 1 }, { bd: 3 }],
  ['nothing new when the service tells nothing', undefined, { comment: 5 }],
])('counts %s', async (_case, news_map, expected) => {
  store.dispatch(setUnReadNotifyCountInfo({ comment: 5, like: 0, bd: 0, follow: 0, system: 4 }));
  jest.mocked(getNotifyState).mockResolvedValue({ data: news_map && { news_map } });
  await getUnreadNotifyCount();
  expect(counts()).toEqual({ comment: 0, like: 0, bd: 0, follow: 0, system: 4, ...expected });
});

test('official mail has no upper bound, and never counts below none', async () => {
  jest.mocked(ingamechatV4.getMailUnreadNumV4).mockResolvedValue({ unread_num: 250 });
  await getMailUnreadNumV4();
  expect(counts().system).toBe(250);
  store.dispatch(setUnReadNotifyCountInfo({ system: 2 }));
  await markReadMailV4(['a', 'b', 'c'].map((mailId) => ({ mailId })));
  expect(counts().system).toBe(0);
});

test('marking all as read reaches an unread mail behind newer ones that are read', async () => {
  const mails = [
    { mailId: 'new', states: ['read'] },
    { mailId: 'old', states: [] },
  ] as unknown as MailRecord[];
  jest.mocked(ingamechatV4.getMailUnreadNumV4).mockResolvedValue({ unread_num: 1 });
  jest.mocked(ingamechatV4.getMailListV4).mockImplementation(async ({ limit, excludeStates }) => {
    const data = mails.filter(({ states }) => !states?.some((one) => excludeStates?.includes(one)));
    return { data: data.slice(0, limit), count: data.length };
  });
  expect(await markAllMailsRead()).toBe(1);
  expect(ingamechatV4.markReadMailV4).toHaveBeenCalledWith({ mail_ids: [{ mailId: 'old' }] });
});

test('counts that come after a change of account are not shown to the next one', async () => {
  const before = counts();
  jest.mocked(ingamechatV4.getMailUnreadNumV4).mockResolvedValue({ unread_num: 8 });
  setActiveAccount('1');
  const asked = getMailUnreadNumV4();
  setActiveAccount('2');
  await expect(asked).rejects.toThrow(AccountChanged);
  expect(counts()).toEqual(before);
});

test('a group is paged from its last cursor until the end', async () => {
  const page = (notify_id: string, next_ts?: number) => ({
    data: { notifies: [{ notify_id, notify_type: 1, ts: 1 }], next_ts },
  });
  jest.mocked(getNotifyV2).mockResolvedValueOnce(page('a', 70)).mockResolvedValueOnce(page('b', 0));
  const list = openList('comment');
  await waitFor(() => expect(list.current.hasNextPage).toBe(true));
  await act(() => list.current.fetchNextPage());
  expect(list.current.hasNextPage).toBe(false);
  expect(jest.mocked(getNotifyV2).mock.calls).toEqual([
    [{ beforeTime: 0, limit: 10, notifyList: [1, 16] }],
    [{ beforeTime: 70, limit: 10, notifyList: [1, 16] }],
  ]);
});

test('a lost page is a failure, an unknown group asks for nothing', async () => {
  jest.mocked(getNotifyV2).mockResolvedValue({ data: null });
  const list = openList('like');
  await waitFor(() => expect(list.current.isError).toBe(true));
  expect(list.current.hasNextPage).toBe(false);
  openList('system');
  expect(getNotifyV2).toHaveBeenCalledTimes(1);
});
