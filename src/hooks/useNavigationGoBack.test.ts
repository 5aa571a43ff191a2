import { StackActions } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';

import { useNavigationGoBack } from './useNavigationGoBack';

const mockNavigation = { canGoBack: jest.fn(), goBack: jest.fn(), dispatch: jest.fn() };

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

beforeEach(() => jest.clearAllMocks());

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
