import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Text, type TextProps } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each<[TextProps, number]>([
  [{}, ws(14)],
  [{ textSize: 'xl' }, ws(16)],
  [{ textSize: 'xl', size: 3 }, ws(3)],
  [{ textSize: 'xl', size: 0 }, ws(16)],
  [{ textSize: 'huge' as 'xl' }, ws(14)],
  [{ textSize: 'xl', style: { fontSize: 9 } }, 9],
])('%p renders at %p', (props, fontSize) => {
  render(<Text {...props}>战绩</Text>);
  expect(styleOf('战绩').fontSize).toBe(fontSize);
});

test("the caller's colour overrides a variant's", () => {
  render(
    <>
      <Text.Label>own</Text.Label>
      <Text.Label style={{ color: 'red' }}>style</Text.Label>
      <Text.Label color="red">prop</Text.Label>
    </>,
  );
  expect(styleOf('own').color).toBe(styleConfig.text.color.$label);
  expect(styleOf('style').color).toBe('red');
  expect(styleOf('prop').color).toBe('red');
});

test("the system's text size changes neither texts nor fields", () => {
  render(
    <>
      <Text allowFontScaling>战绩</Text>
      <TextInput allowFontScaling placeholder="角色ID" />
    </>,
  );
  expect(screen.getByText('战绩').props.allowFontScaling).toBe(false);
  expect(screen.getByPlaceholderText('角色ID').props.allowFontScaling).toBe(false);
});
