import { act, renderHook } from '@testing-library/react-native';

import { useShowTip } from './useShowTip';

test('another tip restarts the three seconds', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useShowTip());
  act(() => result.current.setShowTip({ index: 0, show: true }));
  act(() => jest.advanceTimersByTime(2000));
  act(() => result.current.setShowTip({ index: 1, show: true }));
  act(() => jest.advanceTimersByTime(2999));
  expect(result.current.showTip).toEqual({ index: 1, show: true });
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.showTip).toEqual({ index: -1, show: false });
  jest.useRealTimers();
});
