import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PickerTrigger, type PickerTriggerProps } from '@/components/form/PickerTrigger';
import {
  SelectActionsheet,
  type SelectActionsheetProps,
} from '@/components/overlay/SelectActionsheet';
import { Text } from '@/components/Text';

interface PickerLabelProps<Option extends object, Key extends keyof Option>
  extends
    Omit<PickerTriggerProps, 'isOpen' | 'onPress'>,
    Pick<
      SelectActionsheetProps<Option, Key>,
      'options' | 'valueKey' | 'value' | 'onChange' | 'title' | 'optionStyle'
    > {
  /** An option's text, in the sheet and, unless `label` is given, on the label. */
  labelOf: (option: Option) => string;
  /** Default: the option's text, centred. */
  renderItem?: (option: Option, isChosen: boolean) => ReactNode;
  onOpen?: () => void;
}

/** Shows the chosen option and lets the player pick another from a sheet, which it opens and closes itself. */
export function PickerLabel<Option extends object, Key extends keyof Option>({
  options,
  valueKey,
  value,
  onChange,
  title,
  optionStyle,
  labelOf,
  renderItem,
  onOpen,
  label,
  ...trigger
}: PickerLabelProps<Option, Key>) {
  const [isOpen, setIsOpen] = useState(false);
  const chosen = options?.find((option) => option[valueKey] === value);
  const renderText = (option: Option) => (
    <Text.Black textSize="l" numberOfLines={1} style={styles.option}>
      {labelOf(option)}
    </Text.Black>
  );
  return (
    <>
      <PickerTrigger
        {...trigger}
        label={label ?? (chosen && labelOf(chosen))}
        isOpen={isOpen}
        onPress={() => {
          setIsOpen(true);
          onOpen?.();
        }}
      />
      <SelectActionsheet
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        options={options}
        valueKey={valueKey}
        value={value}
        title={title}
        optionStyle={optionStyle}
        renderItem={renderItem ?? renderText}
        onChange={(picked, option) => {
          setIsOpen(false);
          onChange?.(picked, option);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ option: { flex: 1, textAlign: 'center' } });
