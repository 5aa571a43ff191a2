import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { queryClient } from '@/core/queries';
import { showToast } from '@/core/toast';
import { doEnvSDK, getHotTopic, topicSearch } from '@/data/social/commands';
import { getCreateNewsInfo, resetNewsInfo, updateNewsInfo } from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import { AddTopicScreen } from './AddTopicScreen';

const mockNavigation = { canGoBack: () => true, goBack: jest.fn(), isFocused: jest.fn() };

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/social/commands');
jest.mock('@/components/list/List', () => ({
  List: ({ data, renderItem, keyExtractor, ListFooterComponent }: any) => {
    const { Fragment, createElement } = require('react');
    const rows = data.map((item: any, index: number) =>
      createElement(Fragment, { key: keyExtractor(item) }, renderItem({ item, index })),
    );
    return createElement(Fragment, null, rows, ListFooterComponent);
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const topic = (name: string) => ({ name, total_hot_count: 5 });
const settle = async (ms = 0) => {
  await act(() => jest.advanceTimersByTimeAsync(ms));
  await act(() => jest.advanceTimersByTimeAsync(1));
};
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('搜索话题'), text);
const topics = () => getCreateNewsInfo(store.getState()).topics.map(({ name }) => name);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  queryClient.clear();
  store.dispatch(resetNewsInfo());
  mockNavigation.isFocused.mockReturnValue(true);
  jest.mocked(doEnvSDK).mockResolvedValue(true);
  jest.mocked(getHotTopic).mockResolvedValue({ topic_infos: [topic('冷知识')] });
  jest.mocked(topicSearch).mockResolvedValue({ topic_infos: [topic('烬月')], next_cursor: -1 });
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <AddTopicScreen />
      </Provider>
    </QueryClientProvider>,
  );
  await settle();
});
afterEach(() => jest.useRealTimers());

test('the typed name leads the list unless a topic has it', async () => {
  expect(screen.getByText('冷知识')).toBeTruthy();
  type('烬');
  expect(screen.getByText('新话题')).toBeTruthy();
  await settle(500);
  expect(screen.getByText('烬月')).toBeTruthy();
  type('烬月');
  expect(screen.queryByText('新话题')).toBeNull();
  type('');
  expect(screen.getByText('烬月')).toBeTruthy();
  await settle(500);
  expect(screen.getByText('冷知识')).toBeTruthy();
});

test('a pending or failed search is not shown as the end of the list', async () => {
  jest.mocked(topicSearch).mockRejectedValueOnce(new Error('lost'));
  type('烬');
  expect(screen.queryByText('没有更多数据了')).toBeNull();
  await settle(500);
  expect(screen.getByText('新话题')).toBeTruthy();
  expect(screen.queryByText('没有更多数据了')).toBeNull();
  type('烬月');
  await settle(500);
  expect(screen.getByText('没有更多数据了')).toBeTruthy();
});

test('two quick presses add a topic once', async () => {
  const row = screen.getByText('冷知识');
  fireEvent.press(row);
  fireEvent.press(row);
  await settle();
  expect(topics()).toEqual(['冷知识']);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('a check that ends after the player has left changes nothing', async () => {
  fireEvent.press(screen.getByText('冷知识'));
  mockNavigation.isFocused.mockReturnValue(false);
  await settle();
  expect(topics()).toEqual([]);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
});

test.each([
  ['refused words', false, [], '内容包含敏感词，无法发布，请修改后重新发布'],
  ['a topic that is there', true, ['冷知识'], '您已经添加过该标签，无需重复添加'],
  ['a sixth topic', true, ['1', '2', '3', '4', '5'], '最多只能添加5个话题'],
])('%s stays out', async (_case, isClean, before, toast) => {
  jest.mocked(doEnvSDK).mockResolvedValue(isClean);
  store.dispatch(updateNewsInfo({ topics: before.map(topic) }));
  fireEvent.press(screen.getByText('冷知识'));
  await settle();
  expect(jest.mocked(showToast).mock.calls).toEqual([[toast]]);
  expect(topics()).toEqual(before);
});
