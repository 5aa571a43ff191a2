import { renderHook } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { showToast } from '@/core/toast';
import { navigationRef } from '@/navigation/navigationRef';

import { useExitOnSecondBack } from './useExitOnSecondBack';

jest.mock('@/core/toast');
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: { isReady: () => true, canGoBack: jest.fn(() => false) },
}));
jest.useFakeTimers();

test('the second back press at the root leaves the app, if it comes in time', () => {
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove() {} });
  renderHook(useExitOnSecondBack);
  const press = () => listen.mock.calls[0][1]({} as never);

  jest.mocked(navigationRef.canGoBack).mockReturnValueOnce(true);
  expect(press()).toBe(false);
  expect(showToast).not.toHaveBeenCalled();

  expect(press()).toBe(true);
  jest.advanceTimersByTime(20000);
  press();
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(exit).not.toHaveBeenCalled();
  press();
  expect(exit).toHaveBeenCalledTimes(1);
});
