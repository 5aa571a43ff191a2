import { act, renderHook } from '@testing-library/react-native';

import { usePushStack } from './usePushStack';

const mockNavigation = { dispatch: jest.fn() };
const mockFocus: { current?: () => void } = {};

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useFocusEffect: (effect: () => void) => (mockFocus.current = effect),
}));

test('a double tap opens one screen, until the caller is focused again', () => {
  const { result } = renderHook(() => usePushStack({ screen: 'hotTopicScreen' }));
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
