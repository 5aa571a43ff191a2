import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { List } from '@/components/list/List';
import { PagedList } from '@/components/list/PagedList';
import { Text } from '@/components/Text';
import { queryClient, useCursorPages } from '@/core/queries';
import { renderApp } from '@/testing/renderApp';

interface Page {
  rows: (string | null)[] | null;
  next?: number;
}

function Row({ text }: { text: string }) {
  if (text === 'bad') throw new Error('unreadable');
  return <Text>{text}</Text>;
}

/** A cursor without a page fails. */
function open(pages: Record<number, Page | Promise<Page> | undefined>) {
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
        renderItem={({ item }) => <Row text={item} />}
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

test('a page without rows is followed by the next at once', async () => {
  const asked = open({ 0: { rows: [], next: 5 }, 5: { rows: ['a'] } });
  await screen.findByText('a');
  expect(asked).toEqual([0, 5]);
});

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
  const asked = open(pages);
  await screen.findByText('a');
  const { data } = list();
  // The list has reported its end by itself.
  await screen.findByText('加载失败，点击重试');
  // New data would make the list report its end again.
  expect(list().data).toBe(data);
  await reachEnd();
  expect(asked).toEqual([0, 5]);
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

test('a null among the rows is dropped, and a row that fails costs only itself', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  open({ 0: { rows: ['a', null, 'bad', 'c'] } });
  await screen.findByText('错误的数据');
  expect(screen.getByText('a')).toBeTruthy();
  expect(screen.getByText('c')).toBeTruthy();
});

test('a list that is opened again reloads only its first page', async () => {
  let arrive: (page: Page) => void = () => {};
  const last = new Promise<Page>((resolve) => (arrive = resolve));
  const pages = { 0: { rows: ['a'], next: 5 }, 5: { rows: ['b'], next: 9 }, 9: last };
  open(pages);
  await screen.findByText('a');
  await reachEnd();
  await screen.findByText('b');
  await reachEnd();
  screen.unmount();
  arrive({ rows: ['c'] });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const asked = open(pages);
  expect(screen.getByText('a')).toBeTruthy();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(asked).toEqual([0]);
});
