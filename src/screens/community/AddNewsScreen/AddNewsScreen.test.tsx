import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';

import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_NEWS_CREATE_TIME } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { accountBridge } from '@/platform/accountBridge';
import {
  dropAccountDrafts,
  getCreateNewsInfo,
  resetNewsInfo,
  startDraft,
  updateNewsInfo,
} from '@/store/slices/newsCreate';
import { updateStageStatus } from '@/store/slices/runtime';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { AddNewsScreen } from './AddNewsScreen';

const mockNavigation = { canGoBack: () => true, goBack: jest.fn(), isFocused: () => true };
const mockRoute: { params?: object; isCovered?: boolean } = {};
const mockCreateTimeLine = jest.fn();

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
jest.mock('../usePostTimeline', () => ({
  usePostTimeline: () => ({ createTimeLine: mockCreateTimeLine }),
}));
jest.mock('@/data/specialTopics/queries', () => ({
  useSpecialPageConfig: () => ({ restResState: {} }),
  useSpecialConfigList: () => ({}),
}));
jest.mock('./ImageGallery', () => ({ ImageGallery: () => null }));
jest.mock('@/components/overlay/Overlay', () => ({
  Overlay: ({ isOpen, children }: any) => (isOpen ? children : null),
}));
jest.mock('@/components/overlay/OverlayHost', () => ({
  useOverlayProgress: () => ({ get: () => 1 }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => !mockRoute.isCovered,
  useRoute: () => mockRoute,
}));

const composer = () => (
  <Provider store={store}>
    <AddNewsScreen />
  </Provider>
);
const open = (params?: object) => {
  mockRoute.params = params;
  return render(composer());
};
const box = () => screen.getByPlaceholderText('分享此刻的想法...');
const press = (label: string) => act(async () => void fireEvent.press(screen.getByText(label)));
const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);
const text = () => getCreateNewsInfo(store.getState()).content;

beforeEach(async () => {
  jest.clearAllMocks();
  mockCreateTimeLine.mockResolvedValue(undefined);
  await setStorageItem(STORAGE_KEY_NEWS_CREATE_TIME, 0);
  store.dispatch(updateStageStatus(false));
  store.dispatch(setUserInfo({ appuid: 7, nickname: '', headurl: '' }));
  store.dispatch(resetNewsInfo());
});

test.each([
  ['四 个 字 儿', 0],
  ['四个字儿\n', 1],
  ['五个字儿呀', 1],
])('"%s" is published %i times', async (content, times) => {
  open();
  fireEvent.changeText(box(), content);
  await press('发布');
  expect(mockCreateTimeLine).toHaveBeenCalledTimes(times);
});

test('a text that gets too long stays as it was', () => {
  open();
  fireEvent.changeText(box(), 'a'.repeat(1500));
  fireEvent.changeText(box(), 'a'.repeat(1501));
  expect(toasts()).toEqual(['最长支持1500个字符']);
  expect(text()).toHaveLength(1500);
});

test('a text from a link that is over the limit can be shortened', () => {
  open({ content: 'a'.repeat(1600) });
  fireEvent.changeText(box(), 'a'.repeat(1599));
  expect(text()).toHaveLength(1599);
});

test('two quick presses publish once, and the next post waits ten seconds', async () => {
  open();
  fireEvent.changeText(box(), '只发一次的话');
  const button = screen.getByText('发布');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(mockCreateTimeLine).toHaveBeenCalledTimes(1);
  await setStorageItem(STORAGE_KEY_NEWS_CREATE_TIME, Date.now() - 9000);
  await press('发布');
  expect(mockCreateTimeLine).toHaveBeenCalledTimes(1);
  expect(toasts()).toEqual(['请不要重复发布', '发布内容太频繁，请休息一会儿再发布！']);
});

test('a clock that was set back since the last post blocks no post', async () => {
  await setStorageItem(STORAGE_KEY_NEWS_CREATE_TIME, Date.now() + 3_600_000);
  open();
  fireEvent.changeText(box(), '时间倒回去以后');
  await press('发布');
  expect(mockCreateTimeLine).toHaveBeenCalledTimes(1);
});

test('a guest is sent to the login, and the draft is restored afterwards', async () => {
  store.dispatch(clearUserInfo());
  const params = { content: '链接里的一段话' };
  const { unmount } = open(params);
  fireEvent.changeText(box(), '链接里的一段话，改过');
  await press('发布');
  expect(accountBridge.login).toHaveBeenCalledTimes(1);
  unmount();
  open({ ...params });
  expect(box().props.value).toBe('链接里的一段话，改过');
});

test.each([
  ['a draft that is open', { isGuest: false, isLeft: false }, '写了一半的话'],
  ['what a guest kept', { isGuest: true, isLeft: true }, '写了一半的话'],
  ['what the former account kept', { isGuest: false, isLeft: true }, ''],
])('the login of another account and %s', (_case, { isGuest, isLeft }, left) => {
  if (isGuest) store.dispatch(clearUserInfo());
  const { unmount } = open();
  fireEvent.changeText(box(), '写了一半的话');
  if (isLeft) unmount();
  act(() => void store.dispatch(dropAccountDrafts()));
  expect(text()).toBe(left);
});

test('a composer that another one covered has its own draft again', () => {
  const cover = (isCovered: boolean) => {
    mockRoute.isCovered = isCovered;
    screen.rerender(composer());
  };
  open();
  fireEvent.changeText(box(), '先写的话');
  cover(true);
  act(() => {
    store.dispatch(startDraft('link'));
    store.dispatch(updateNewsInfo({ content: '后写的话' }));
  });
  cover(false);
  expect(text()).toBe('先写的话');
});

test('while the app is under review, the first post asks for consent', async () => {
  store.dispatch(updateStageStatus(true));
  open();
  fireEvent.changeText(box(), '先同意再发布');
  await press('发布');
  await press('确认');
  expect(mockCreateTimeLine).not.toHaveBeenCalled();
  await press('我已经详细阅读并同意');
  await press('确认');
  await press('发布');
  expect(mockCreateTimeLine).toHaveBeenCalledTimes(2);
});

describe('on the way back', () => {
  const back = () => act(() => void fireEvent.press(screen.getByLabelText('返回')));

  test('an untouched repost is discarded without confirmation', () => {
    open({ newsItem: { message_id: 'm', user: {}, media_url: [] } });
    expect(text()).toBe('转发动态');
    back();
    expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
    expect(text()).toBe('');
  });

  test('a draft with pictures asks for confirmation, however short the text', () => {
    open({ imgs: 'https://files.test/a' });
    back();
    expect(screen.getByText('是否保留此次编辑')).toBeTruthy();
  });

  test.each([
    ['保留', '写了一半的话'],
    ['不保留', ''],
  ])('"%s" leaves "%s"', async (answer, left) => {
    open({ newsItem: 'from a link' });
    fireEvent.changeText(box(), '写了一半的话');
    back();
    expect(mockNavigation.goBack).not.toHaveBeenCalled();
    await press(answer);
    expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
    expect(text()).toBe(left);
  });

  test("the phone's back key asks too", () => {
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    open();
    fireEvent.changeText(box(), '写了一半的话');
    let isTaken: unknown;
    act(() => {
      isTaken = (listen.mock.calls[0][1] as () => unknown)();
    });
    expect(isTaken).toBe(true);
    expect(screen.getByText('是否保留此次编辑')).toBeTruthy();
  });
});
