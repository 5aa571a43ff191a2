import { act, fireEvent, screen } from '@testing-library/react-native';

import { List } from '@/components/list/List';
import { PagedList } from '@/components/list/PagedList';
import { Text } from '@/components/Text';
import { useCursorPages } from '@/core/queries';
import { renderApp } from '@/testing/renderApp';

interface Page {
  rows: string[] | null;
  next?: number;
}

/** A cursor without a page fails. */
function open(pages: Record<number, Page | undefined>) {
  const asked: number[] = [];
  function Rows() {
    const query = useCursorPages({
      cacheKey: ['rows'],
      fetcher: async (cursor) => {
        asked.push(cursor);
        return pages[cursor] ?? Promise.reject(new Error('lost'));
      },
      rowsOf: ({ rows }) => rows,
      cursorOf: ({ next }) => next,
      idOf: String,
    });
    return (
      <PagedList
        query={query}
        data={query.rows}
        keyExtractor={String}
        renderItem={({ item }) => <Text>{item}</Text>}
      />
    );
  }
  renderApp(<Rows />);
  return asked;
}

const list = () => screen.UNSAFE_getByType(List).props;
const reachEnd = () => act(async () => list().onEndReached());

test.each([0, -1, undefined, 5])(
  'a second page that points to %s ends the list, without doubled rows',
  async (next) => {
    const asked = open({ 0: { rows: ['a'], next: 5 }, 5: { rows: ['a', 'b'], next } });
    await screen.findByText('a');
    await reachEnd();
    await screen.findByText('没有更多数据了');
    await reachEnd();
    expect(asked).toEqual([0, 5]);
    expect(list().data).toEqual(['a', 'b']);
  },
);

test('a failed first page is not shown as an empty list, and can be retried', async () => {
  const pages: Record<number, Page> = {};
  open(pages);
  expect(screen.getByText('数据加载中')).toBeTruthy();
  await screen.findByText('加载失败');
  pages[0] = { rows: null };
  fireEvent.press(screen.getByRole('button'));
  await screen.findByText('这里什么都没有');
});

test('a failed next page and a failed pull keep the rows', async () => {
  const pages: Record<number, Page | undefined> = { 0: { rows: ['a'], next: 5 } };
  open(pages);
  await screen.findByText('a');
  await reachEnd();
  const retry = await screen.findByText('加载失败，点击重试');
  pages[5] = { rows: ['b'] };
  fireEvent.press(retry);
  await screen.findByText('b');

  pages[0] = undefined;
  await act(async () => list().onRefresh());
  await screen.findByText('刷新失败，请重试');
  expect(screen.getByText('a')).toBeTruthy();
  expect(list().refreshing).toBe(false);
});
