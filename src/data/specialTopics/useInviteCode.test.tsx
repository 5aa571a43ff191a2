import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { showToast } from '@/core/toast';
import { getZyzmInviteCode } from '@/data/specialTopics/queries';
import { useInviteCode } from '@/data/specialTopics/useInviteCode';
import { getInviteDetail, resetNewsInfo, updateInviteDetail } from '@/store/slices/newsCreate';
import { store } from '@/store/store';

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/specialTopics/queries', () => ({
  getZyzmInviteCode: jest.fn(),
  useSpecialPageConfig: () => ({ config: { column: '301' } }),
}));

const replies: ((reply: any) => void)[] = [];
const answer = (place: number, reply: object) => act(async () => replies[place](reply));
const withCode = (code: string) => ({ code: 200, data: { code } });
const invitation = () => getInviteDetail(store.getState());
const openForm = () =>
  renderHook(useInviteCode, {
    initialProps: { uid: 1, name: '岑灯' },
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

beforeEach(() => {
  jest.clearAllMocks();
  replies.length = 0;
  jest
    .mocked(getZyzmInviteCode)
    .mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  store.dispatch(resetNewsInfo());
});

test("a late reply doesn't give the post the former role's code", async () => {
  openForm().rerender({ uid: 2, name: '岑夜' });
  expect(getZyzmInviteCode).toHaveBeenLastCalledWith({ uid: 2, hid: '301' });
  await answer(1, withCode('NEW'));
  await answer(0, withCode('OLD'));
  expect(invitation()).toMatchObject({ roleId: 2, roleName: '岑夜', inviteCode: 'NEW' });
});

test("a role whose code fails to load doesn't keep the former role's", async () => {
  const form = openForm();
  await answer(0, withCode('OLD'));
  form.rerender({ uid: 2, name: '岑夜' });
  await answer(1, { code: 900 });
  expect(invitation()).toMatchObject({ roleName: '', inviteCode: '' });
});

test('a reply after the form has gone is dropped', async () => {
  openForm().unmount();
  await answer(0, withCode('LATE'));
  expect(invitation().inviteCode).toBe('');
});

test('a role without a code is told how to get one', async () => {
  openForm();
  await answer(0, { code: 900 });
  expect(showToast).toHaveBeenCalledWith('获取邀请码失败，请使用角色"岑灯"登录游戏，并生成邀请码');
});

test('a code that was pasted is not requested', () => {
  store.dispatch(updateInviteDetail({ inviteCodeFromContent: 'AB12' }));
  openForm();
  expect(getZyzmInviteCode).not.toHaveBeenCalled();
});
