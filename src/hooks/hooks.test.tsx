import { StackActions } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

const mockNavigation = { canGoBack: jest.fn(), goBack: jest.fn(), dispatch: jest.fn() };
const mockFocus: { current?: () => void } = {};
const mockPlatform = { isAndroid: false };

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useFocusEffect: (effect: () => void) => (mockFocus.current = effect),
}));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 34 }),
}));
jest.mock('@/platform/platformName', () => ({
  get isAndroid() {
    return mockPlatform.isAndroid;
  },
}));

// The hooks scale with the window that they are loaded in.
jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
const { useFooterNavHeight } = require('./useFooterNavHeight');
const { useNavigationGoBack } = require('./useNavigationGoBack');
const { usePushStack } = require('./usePushStack');
const { useShowTip } = require('./useShowTip');

beforeEach(() => jest.clearAllMocks());

test.each([
  ['an iPhone', false, 95.714528],
  ['an Android phone', true, 73.1432],
])('the tab bar of %s', (_phone, isAndroid, height) => {
  mockPlatform.isAndroid = isAndroid;
  expect(renderHook(() => useFooterNavHeight()).result.current).toBeCloseTo(height, 6);
});

const { replace } = StackActions;
test.each([
  [undefined, replace('drawerScreen')],
  ['newsDetailScreen', replace('newsDetailScreen')],
  ['scoreScreen', replace('drawerScreen', { screen: 'Main', params: { screen: 'scoreScreen' } })],
])('with nothing beneath, going back to %s replaces the screen', (screen, action) => {
  const { navigationGoBack } = renderHook(() => useNavigationGoBack()).result.current;
  mockNavigation.canGoBack.mockReturnValue(true);
  navigationGoBack(screen);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(mockNavigation.dispatch).not.toHaveBeenCalled();

  mockNavigation.canGoBack.mockReturnValue(false);
  navigationGoBack(screen);
  expect(mockNavigation.dispatch).toHaveBeenCalledWith(action);
});

test('a double tap opens one screen, until the caller is back in front', () => {
  const { result } = renderHook(() => usePushStack({ screen: 'topicScreen' }));
  const opened = () => mockNavigation.dispatch.mock.calls.length;
  act(() => {
    result.current.pushStack();
    result.current.pushStack();
  });
  expect(opened()).toBe(1);
  act(() => mockFocus.current?.());
  act(() => result.current.pushStack());
  expect(opened()).toBe(2);
});

test('another tip starts the three seconds anew', () => {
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
