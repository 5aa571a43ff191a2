import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { showToast } from '@/core/toast';
import * as nativeUpdate from '@/data/support/nativeUpdate';
import { updateCheckupdateWhitelist } from '@/store/slices/commonConfig';
import { updateStageStatus } from '@/store/slices/runtime';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

import { useUpdateCheck } from './useUpdateCheck';

const native = jest.mocked(nativeUpdate);
const mockHotfix = { checkHotUpdate: jest.fn(), doUpdate: jest.fn() };
jest.mock('@/core/toast');
jest.mock('@/core/settings', () => ({ ...jest.requireActual('@/core/settings'), isTest: false }));
jest.mock('@/data/support/nativeUpdate');
jest.mock('@/hooks/useHotfixCheckUpdate', () => ({ useHotfixCheckUpdate: () => mockHotfix }));
jest.useFakeTimers();

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(() => {
  jest.clearAllMocks();
  native.checkNativeUpdate.mockResolvedValue(false);
  mockHotfix.checkHotUpdate.mockResolvedValue(false);
});

test.each([
  ['nobody without a list', undefined, 5, false, 0],
  ['a guest with an empty list', [], 0, false, 1],
  ['a player on the list', [5], 5, false, 1],
  ['no player who is not on it', [6], 5, false, 0],
  ['no reviewer of a store', [], 5, true, 0],
])('it checks automatically for %s', async (_who, list, appuid, isReview, checks) => {
  store.dispatch(updateCheckupdateWhitelist(list as number[]));
  store.dispatch(appuid ? setUserInfo({ appuid, nickname: '', headurl: '' }) : clearUserInfo());
  store.dispatch(updateStageStatus(isReview));
  renderHook(useUpdateCheck, { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(mockHotfix.checkHotUpdate).toHaveBeenCalledTimes(checks);
  expect(showToast).not.toHaveBeenCalled();
});

test('two quick taps check once, and a native update takes priority over an over-the-air one', async () => {
  const manifest = { version: '2.0.0', downloadUrl: '' };
  native.checkNativeUpdate.mockResolvedValue(manifest);
  mockHotfix.checkHotUpdate.mockResolvedValue({ update: true });
  const { result } = renderHook(useUpdateCheck, { wrapper });
  await act(() => Promise.all([true, true].map(result.current.checkUpdate)));
  expect(native.offerNativeUpdate.mock.calls).toEqual([[manifest, true]]);
  expect(mockHotfix.doUpdate).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ checking: false, hasUpdate: true });
});

test('rate limiting is reported, also on an automatic check', async () => {
  mockHotfix.checkHotUpdate.mockResolvedValue(undefined);
  const { result } = renderHook(useUpdateCheck, { wrapper });
  await act(() => result.current.checkUpdate(false));
  expect(showToast).toHaveBeenCalledWith('您的请求太频繁啦，请稍后再试');
});
