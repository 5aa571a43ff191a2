import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChipFrame } from '@/components/decor/ChipFrame';
import { PickerTrigger } from '@/components/form/PickerTrigger';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { ChangeCheckInDateActionSheet } from './ChangeCheckInDateActionSheet';

export interface MonthButtonProps {
  year: number;
  month: number;
  onDateChange: (year: number, month: number) => void;
}

const gold = styleConfig.icon.$defaultColor;

export function MonthButton({ year, month, onDateChange }: MonthButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <ChipFrame height={ws(18)} />
      <PickerTrigger
        label={`${month}月`}
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
        arrowSize={ws(10)}
        arrowColor={gold}
        textProps={{ size: 11, color: gold }}
        style={styles.chip}
      />
      <ChangeCheckInDateActionSheet
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        value={{ year, month }}
        onConfirm={onDateChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { height: ws(18), minWidth: ws(48), paddingHorizontal: ws(8) },
});
