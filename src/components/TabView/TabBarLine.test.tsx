import { fireEvent, render, screen } from '@testing-library/react-native';

import { TabBarLine, type TabPressEvent } from '@/components/TabView/TabBarLine';

const routes = [
  { key: 'mine', title: '我的' },
  { key: 'all', title: '全部' },
];

test.each([
  ['jumps to the route', undefined, ['all']],
  ['stays where a handler prevents the jump', (event: TabPressEvent) => event.preventDefault(), []],
])('a press %s', (_, onTabPress, jumps) => {
  const jumpTo = jest.fn();
  render(
    <TabBarLine navigationState={{ index: 0, routes }} jumpTo={jumpTo} onTabPress={onTabPress} />,
  );
  fireEvent.press(screen.getByText('全部'));
  expect(jumpTo.mock.calls.flat()).toEqual(jumps);
});
