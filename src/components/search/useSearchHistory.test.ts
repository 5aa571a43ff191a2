import { act, renderHook } from '@testing-library/react-native';

import { getStorageItem, setStorageItem } from '@/core/storage';

import { useSearchHistory } from './useSearchHistory';

const cacheKey = 'history';

async function open(held = '') {
  const view = renderHook((searchValue: string) => useSearchHistory({ searchValue, cacheKey }), {
    initialProps: held,
  });
  await act(async () => {});
  return {
    history: () => view.result.current.historyData,
    type: (text: string) => act(() => view.result.current.setShowValue(text)),
    showsHistory: () => view.result.current.isShowHistory,
    clear: () => act(async () => view.result.current.onClearHistory()),
    search: async (text: string) => {
      act(() => view.result.current.setShowValue(text));
      view.rerender(text);
      await act(async () => {});
    },
  };
}

const stored = () => getStorageItem(cacheKey);

beforeEach(() => setStorageItem(cacheKey, []));

test('the last ten searches are kept, newest first and each once', async () => {
  const { search, history } = await open();
  for (const text of ['a', 'b', 'A', ' a', '', '  ', 'b', '1', '2', '3', '4', '5', '6', '7']) {
    await search(text);
  }
  const expected = ['7', '6', '5', '4', '3', '2', '1', 'b', ' a', 'A'];
  expect(history()).toEqual(expected);
  expect(await stored()).toEqual(expected);
});

test('a text left from an earlier visit does not count as a search, and loses no history', async () => {
  await setStorageItem(cacheKey, ['火', '雪']);
  const { history, search } = await open('雪');
  expect(history()).toEqual(['火', '雪']);
  await search('霜');
  expect(await stored()).toEqual(['霜', '火', '雪']);
});

test('the last search, repeated after clearing, starts the new list', async () => {
  const { search, type, clear } = await open();
  await search('火');
  type('');
  await clear();
  await search('火');
  expect(await stored()).toEqual(['火']);
});

test('a stored value that is not a list of strings is ignored', async () => {
  await setStorageItem(cacheKey, { 0: '火' });
  expect((await open()).history()).toEqual([]);
});

test('the history shows while the field differs from the search, and goes when cleared', async () => {
  const { search, type, showsHistory, clear, history } = await open();
  expect(showsHistory()).toBe(true);
  await search('火');
  expect(showsHistory()).toBe(false);
  type('火山');
  expect(showsHistory()).toBe(true);
  type('火');
  expect(showsHistory()).toBe(false);
  await clear();
  expect(history()).toEqual([]);
  expect(await stored()).toEqual([]);
});
