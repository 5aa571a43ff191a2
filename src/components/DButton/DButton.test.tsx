import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';

import { DButton, type DButtonProps } from '@/components/DButton/DButton';

const opacity = () => {
  jest.advanceTimersByTime(20);
  return getAnimatedStyle(screen.getByTestId('box')).opacity;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('dims while pressed, unless it is disabled', () => {
  const onPress = jest.fn();
  const button = (disabled: boolean) => (
    <DButton disabled={disabled} onPress={onPress}>
      确定
    </DButton>
  );
  render(button(false));
  fireEvent(screen.getByRole('button'), 'pressIn');
  expect(opacity()).toBe(0.6);
  fireEvent(screen.getByRole('button'), 'pressOut');
  expect(opacity()).toBe(1);

  screen.rerender(button(true));
  fireEvent.press(screen.getByRole('button'));
  expect(opacity()).toBe(1);
  expect(onPress).not.toHaveBeenCalled();
});

const set = { bg: '#100', outerBorder: '#200', innerBorder: '#300', textColor: '#400' };
const off = { bg: '#500', outerBorder: '#600', innerBorder: '#700', textColor: '#800' };

test.each<[string, DButtonProps, string, string]>([
  ['default', { bordered: true }, '#311d14', '#F4B66E'],
  ['default, disabled', { bordered: true, disabled: true }, '#221d1a', '#99938B'],
  ['own', { bordered: set }, '#100', '#400'],
  ['own, disabled', { bordered: { ...set, disabled: off }, disabled: true }, '#500', '#800'],
  ['own without disabled', { bordered: set, disabled: true }, '#221d1a', '#99938B'],
])('border colours: %s', (_name, props, bg, textColor) => {
  render(<DButton {...props}>兑换</DButton>);
  expect(StyleSheet.flatten(screen.getByTestId('box').props.style).backgroundColor).toBe(bg);
  expect(StyleSheet.flatten(screen.getByText('兑换').props.style).color).toBe(textColor);
});
