import { StackActions } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { showToast } from '@/core/toast';
import { navigationRef } from '@/navigation/navigationRef';

import { useExitOnSecondBack } from './useExitOnSecondBack';

let mockFront = 'drawerScreen';
jest.mock('@/core/toast');
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: {
    isReady: () => true,
    canGoBack: jest.fn(() => false),
    getRootState: () => ({ routes: [{ name: mockFront }], index: 0 }),
    dispatch: jest.fn(),
  },
}));
jest.useFakeTimers();

test('the back key leads home, where the second press leaves the app if it comes in time', () => {
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove() {} });
  renderHook(useExitOnSecondBack);
  const press = () => listen.mock.calls[0][1]({} as never);

  jest.mocked(navigationRef.canGoBack).mockReturnValueOnce(true);
  expect(press()).toBe(false);
  mockFront = 'articleDetailScreen';
  expect(press()).toBe(true);
  expect(navigationRef.dispatch).toHaveBeenCalledWith(StackActions.replace('drawerScreen'));
  expect(showToast).not.toHaveBeenCalled();

  mockFront = 'drawerScreen';
  expect(press()).toBe(true);
  jest.advanceTimersByTime(20000);
  press();
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(exit).not.toHaveBeenCalled();
  press();
  expect(exit).toHaveBeenCalledTimes(1);
});
