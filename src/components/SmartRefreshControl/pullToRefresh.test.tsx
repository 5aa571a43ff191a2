import { act, render } from '@testing-library/react-native';
import type { SharedValue } from 'react-native-reanimated';

import { finishRefresh, type RefreshViewProps } from '@/platform/refreshViews';

import { PullToRefreshAndroid } from './PullToRefreshAndroid';
import { PullToRefreshIOS } from './PullToRefreshIOS';

let mockView: RefreshViewProps;
let mockProgress: SharedValue<number>;
jest.mock('@/platform/refreshViews', () => ({
  finishRefresh: jest.fn(),
  SmartRefreshHeaderNative: ({ children }: RefreshViewProps) => children,
  SmartRefreshView: (props: RefreshViewProps) => {
    mockView = props;
    return props.children;
  },
}));
jest.mock('./RefreshAnimation', () => ({
  RefreshAnimation: ({ progress }: { progress: SharedValue<number> }) => {
    mockProgress = progress;
    return null;
  },
}));

jest.useFakeTimers();
const after = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const event = <Fields,>(nativeEvent: Fields) => ({ nativeEvent });
const onRefresh = jest.fn();
beforeEach(() => jest.clearAllMocks());

test('iOS: the animation follows the pull up to its limit, and a pull does not disturb a refresh', () => {
  render(<PullToRefreshIOS refreshing={false} onRefresh={onRefresh} height={80} />);
  for (const [offset, progress] of [
    [40, 0.23],
    [80, 0.46],
    [200, 0.46],
  ]) {
    mockView.onChangeOffset?.(event({ offset }));
    after(300);
    expect(mockProgress.get()).toBeCloseTo(progress);
  }
  mockView.onChangeState?.(event({ state: 2 }));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  mockView.onChangeOffset?.(event({ offset: 0 }));
  after(900);
  expect(mockProgress.get()).toBeGreaterThan(0.5);
  mockView.onChangeState?.(event({ state: 0 }));
  after(300);
  expect(mockProgress.get()).toBe(0);
});

test('Android: the layout is notified whenever no refresh is running', () => {
  const { rerender } = render(<PullToRefreshAndroid refreshing={false} onRefresh={onRefresh} />);
  expect(finishRefresh).toHaveBeenCalledTimes(1);
  mockView.onSmartRefresh?.();
  expect(onRefresh).toHaveBeenCalledTimes(1);
  rerender(<PullToRefreshAndroid refreshing onRefresh={onRefresh} />);
  expect(finishRefresh).toHaveBeenCalledTimes(1);
  rerender(<PullToRefreshAndroid refreshing={false} onRefresh={onRefresh} />);
  expect(finishRefresh).toHaveBeenCalledTimes(2);
});
