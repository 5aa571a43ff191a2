import { fireEvent, render, screen } from '@testing-library/react-native';

import { MoreLessTruncated } from '@/components/MoreLessTruncated';
import * as platformName from '@/platform/platformName';

jest.mock('@/platform/platformName', () => ({ __esModule: true, isAndroid: false }));

const lines = (count: number, last = '末行') =>
  Array.from({ length: count }, (_, place) => (place === count - 1 ? last : `第${place + 1}行`));

function open(platform: 'android' | 'ios', linesToTruncate: number, measured: string[]) {
  jest.replaceProperty(platformName, 'isAndroid', platform === 'android');
  const text = measured.join('');
  render(<MoreLessTruncated text={text} linesToTruncate={linesToTruncate} />);
  fireEvent(screen.getByText(text), 'textLayout', {
    nativeEvent: { lines: measured.map((line) => ({ text: line })) },
  });
}

const limits = () =>
  screen.root.findAllByType('Text' as never).map((node) => node.props.numberOfLines);

describe('where every line is measured', () => {
  test('a text that fits has no toggle', () => {
    open('android', 5, lines(5));
    expect(screen.queryByText('展开')).toBeNull();
  });

  test('the folded lines follow the others in a text of their own', () => {
    open('android', 5, lines(7));
    expect(screen.getByText('第5行第6行末行').props.numberOfLines).toBe(1);
    expect(screen.getByText('第1行第2行第3行第4行').props.numberOfLines).toBe(4);
    fireEvent.press(screen.getByText('展开'));
    expect(screen.getByText('第5行第6行末行').props.numberOfLines).toBeUndefined();
    expect(screen.getByText('收起')).toBeTruthy();
  });

  test('another text keeps no lines of the one before', () => {
    open('android', 5, lines(7));
    screen.rerender(<MoreLessTruncated text="短" linesToTruncate={5} />);
    expect(limits()).toEqual([5]);
  });
});

describe('where only the visible lines are measured', () => {
  test.each([
    ['20 characters', '字'.repeat(20), false],
    ['21 characters', '字'.repeat(21), true],
    ['a line break', '一\n二', true],
  ])('a last line of %s', (_, last, hasSwitch) => {
    open('ios', 5, lines(5, last));
    expect(screen.queryByText('展开') !== null).toBe(hasSwitch);
  });

  test('a press unfolds the whole text, the next one folds it again', () => {
    open('ios', 2, lines(2, '字'.repeat(30)));
    fireEvent.press(screen.getByText('展开'));
    expect(limits()[0]).toBeUndefined();
    fireEvent.press(screen.getByText('收起'));
    expect(limits()[0]).toBe(2);
  });
});
