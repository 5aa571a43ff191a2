import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { reportLog } from '@/core/reportLog';
import { renderApp } from '@/testing/renderApp';

jest.mock('@/core/reportLog');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

const failure = new Error('no such slot');
function Failing(): never {
  throw failure;
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test('reports a screen that fails and leads to the articles', () => {
  const dispatch = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ dispatch });
  render(
    <ErrorBoundary>
      <Failing />
    </ErrorBoundary>,
  );
  expect(screen.getByText('抱歉，出错啦')).toBeTruthy();
  expect(reportLog).toHaveBeenCalledTimes(1);
  expect(reportLog).toHaveBeenCalledWith({ type: 'reactError', error: failure });

  fireEvent.press(screen.getByText('返回主页'));
  const { name, params } = dispatch.mock.calls[0][0].payload;
  expect([name, params]).toEqual([
    'drawerScreen',
    { screen: 'Main', params: { screen: 'articleScreen' } },
  ]);
});

test('a custom fallback replaces the default one', () => {
  render(
    <ErrorBoundary fallback={<Text>稍后再来</Text>}>
      <Failing />
    </ErrorBoundary>,
  );
  expect(screen.getByText('稍后再来')).toBeTruthy();
  expect(screen.queryByText('返回主页')).toBeNull();
});

test('its retry loads the data again', async () => {
  const pages = [[null], ['a']];
  const Names = () => {
    const { data } = useQuery({ queryKey: ['names'], queryFn: () => pages.shift() });
    return data?.map((name) => <Text key={name}>{name!.toUpperCase()}</Text>);
  };
  renderApp(
    <ErrorBoundary fallback={(retry) => <Text onPress={retry}>重试</Text>}>
      <Names />
    </ErrorBoundary>,
  );
  fireEvent.press(await screen.findByText('重试'));
  await screen.findByText('A');
});
