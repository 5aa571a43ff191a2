import { act, render, screen } from '@testing-library/react-native';

import { showToast } from '@/core/toast';

import { Toaster } from './Toaster';

test('shows several toasts at once, each for its own time', () => {
  jest.useFakeTimers();
  render(<Toaster />);
  act(() => {
    showToast('first');
    showToast('second', 5000);
  });
  expect(screen.getByText('first')).toBeVisible();
  expect(screen.getByText('second')).toBeVisible();
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('first')).toBeNull();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('second')).toBeNull();
  jest.useRealTimers();
});
