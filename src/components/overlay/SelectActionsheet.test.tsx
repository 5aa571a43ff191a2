import { fireEvent, render, screen } from '@testing-library/react-native';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { SelectActionsheet } from '@/components/overlay/SelectActionsheet';
import { Text } from '@/components/Text';

const options = [
  { id: '1' as string | number, name: '文本' },
  { id: 2, name: '数字' },
];

function sheet(value: string | number | undefined, onChange = jest.fn()) {
  return (
    <OverlayHost>
      <SelectActionsheet
        isOpen
        options={options}
        valueKey="id"
        value={value}
        onChange={onChange}
        renderItem={({ name }, isChosen) => <Text>{`${name}${isChosen ? '✓' : ''}`}</Text>}
      />
    </OverlayHost>
  );
}

test.each([
  [1, ['文本', '数字']],
  ['1', ['文本✓', '数字']],
  [2, ['文本', '数字✓']],
  [undefined, ['文本', '数字']],
])('value %p marks only the option that is the same', (value, expected) => {
  render(sheet(value));
  const rows = screen.getAllByRole('menuitem');
  expect(rows.map((row) => row.findByType(Text).props.children)).toEqual(expected);
});

test('reports the pressed option and stays open', () => {
  const onChange = jest.fn();
  render(sheet(1, onChange));
  fireEvent.press(screen.getByText('文本'));
  expect(onChange).toHaveBeenCalledWith('1', options[0]);
  expect(screen.getByText('数字')).toBeTruthy();
});
