import { fireEvent, render, screen } from '@testing-library/react-native';

import { RoleErrorBoundary } from '@/components/role/RoleErrorBoundary';
import { Text } from '@/components/Text';
import { reportLog } from '@/core/reportLog';

jest.mock('@/core/reportLog');

const refresh = jest.fn();
beforeEach(() => refresh.mockClear());
const guarded = (isError: boolean, content = <Text>战绩</Text>, refreshing = false) => (
  <RoleErrorBoundary isError={isError} refresh={refresh} refreshing={refreshing}>
    {content}
  </RoleErrorBoundary>
);

test('offers a retry until the roles load', () => {
  render(guarded(true));
  expect(screen.queryByText('战绩')).toBeNull();
  fireEvent.press(screen.getByText('点此刷新试试'));
  expect(refresh).toHaveBeenCalledTimes(1);

  screen.rerender(guarded(true, undefined, true));
  expect(screen.getByText('重新获取数据中...')).toBeTruthy();

  screen.rerender(guarded(false));
  expect(screen.getByText('战绩')).toBeTruthy();
});

test('reports a render error once, and a press renders the content again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const failure = new Error('drawing');
  const Failing = () => {
    throw failure;
  };
  render(guarded(false, <Failing />));
  expect(reportLog).toHaveBeenCalledTimes(1);
  expect(reportLog).toHaveBeenCalledWith({ type: 'reactError', error: failure });

  screen.rerender(guarded(false));
  expect(screen.queryByText('战绩')).toBeNull();
  fireEvent.press(screen.getByText('点此刷新试试'));
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(screen.getByText('战绩')).toBeTruthy();
});
