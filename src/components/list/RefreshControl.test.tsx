import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl as NativeRefreshControl } from 'react-native';

import { RefreshControl } from './RefreshControl';

jest.useFakeTimers();

const native = () => screen.UNSAFE_getByType(NativeRefreshControl).props;
const pull = () => act(() => native().onRefresh());

test('a pull lasts until its refresh has begun and ended, and ends when none begins', () => {
  render(<RefreshControl refreshing={false} />);
  pull();
  expect(native().refreshing).toBe(true);
  screen.rerender(<RefreshControl refreshing />);
  screen.rerender(<RefreshControl refreshing={false} />);
  expect(native().refreshing).toBe(false);

  pull();
  act(() => jest.runAllTimers());
  expect(native().refreshing).toBe(false);
});
