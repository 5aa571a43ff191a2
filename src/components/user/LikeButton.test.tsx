import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { LikeButton } from '@/components/user/LikeButton';
import { followUser, unFollowUser } from '@/data/social/commands';
import { accountBridge } from '@/platform/accountBridge';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

jest.mock('@/data/social/commands', () => ({ followUser: jest.fn(), unFollowUser: jest.fn() }));
jest.mock('@/platform/accountBridge', () => ({ accountBridge: { login: jest.fn() } }));
jest.mock('@/components/overlay/CommonModal', () => {
  const { Text } = jest.requireActual('react-native');
  return { CommonModal: ({ isOpen, onOk }: any) => isOpen && <Text onPress={onOk}>确定</Text> };
});

const press = (label: string) => act(async () => void fireEvent.press(screen.getByText(label)));

type Button = { target: string; relationStatus?: string | number };

const buttons = (...all: Button[]) => (
  <Provider store={store}>
    {all.map((button, place) => (
      <LikeButton key={place} {...button} />
    ))}
  </Provider>
);
const open = (...all: Button[]) => render(buttons(...all));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setUserInfo({ appuid: 1, nickname: '', headurl: '' }));
});

test.each([
  [0, '+ 关注', '已关注'],
  [2, '+ 回关', '已互关'],
])('following from relation %s', async (relationStatus, before, after) => {
  open({ target: '2', relationStatus });
  await press(before);
  expect(followUser).toHaveBeenCalledWith('1', '2');
  expect(screen.getByText(after)).toBeTruthy();
});

test.each([
  ['1', '已关注', '+ 关注'],
  ['3', '已互关', '+ 回关'],
])('unfollowing from relation %s asks first', async (relationStatus, before, after) => {
  open({ target: '2', relationStatus });
  await press(before);
  expect(unFollowUser).not.toHaveBeenCalled();
  await press('确定');
  expect(unFollowUser).toHaveBeenCalledWith('1', '2');
  expect(screen.getByText(after)).toBeTruthy();
});

test('all buttons of a player change together, and only theirs', async () => {
  open({ target: '2', relationStatus: 2 }, { target: '2' }, { target: '3' });
  await press('+ 回关');
  expect(screen.getAllByText('已互关')).toHaveLength(2);
  expect(screen.getAllByText('+ 关注')).toHaveLength(1);
});

test('a press on a button that does not know of a follow back leaves it with those that do', async () => {
  open({ target: '2', relationStatus: 2 }, { target: '2' });
  await press('+ 关注');
  expect(screen.getByText('已互关')).toBeTruthy();
  await press('已关注');
  await press('确定');
  expect(screen.getByText('+ 回关')).toBeTruthy();
});

test('a button recycled for another player resets its state', async () => {
  const { rerender } = open({ target: '2' });
  await press('+ 关注');
  rerender(buttons({ target: '3' }));
  expect(screen.getByText('+ 关注')).toBeTruthy();
});

test('the question about one player does not pass to the next one of a recycled row', async () => {
  const { rerender } = open({ target: '2', relationStatus: 1 });
  await press('已关注');
  for (const target of ['3', '2']) {
    rerender(buttons({ target, relationStatus: 1 }));
    expect(screen.queryByText('确定')).toBeNull();
  }
});

test('a double tap follows once', async () => {
  let reply!: (value: null) => void;
  jest.mocked(followUser).mockReturnValueOnce(new Promise((done) => (reply = done)));
  open({ target: '2' });
  await press('+ 关注');
  await press('+ 关注');
  await act(async () => reply(null));
  expect(followUser).toHaveBeenCalledTimes(1);
  expect(screen.getByText('已关注')).toBeTruthy();
});

test('a failed command changes nothing', async () => {
  jest.mocked(followUser).mockRejectedValueOnce(new Error('408'));
  open({ target: '2' });
  await press('+ 关注');
  expect(screen.getByText('+ 关注')).toBeTruthy();
});

test('a guest is sent to the login', async () => {
  store.dispatch(clearUserInfo());
  open({ target: '2' });
  await press('+ 关注');
  expect(accountBridge.login).toHaveBeenCalled();
  expect(followUser).not.toHaveBeenCalled();
});

test('nobody follows themself', () => {
  open({ target: '1' });
  expect(screen.toJSON()).toBeNull();
});
