import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConfirmActionSheet } from '@/components/overlay/ConfirmActionSheet';
import { ws } from '@/core/scale';

import { Wheel } from './Wheel';

/** When the check-in began. */
const FIRST = { year: 2023, month: 8 };

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(1, to - from + 1) }, (_, i) => from + i);

function monthsOf(year: number, today: Date) {
  if (year === FIRST.year) return range(FIRST.month, 12);
  return range(1, year === today.getFullYear() ? today.getMonth() + 1 : 12);
}

const orFirst = (list: number[], wanted: number) => (list.includes(wanted) ? wanted : list[0]);

interface ChangeCheckInDateActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  value: { year: number; month: number };
  onConfirm: (year: number, month: number) => void;
}

export function ChangeCheckInDateActionSheet({
  isOpen,
  onClose,
  value,
  onConfirm,
}: ChangeCheckInDateActionSheetProps) {
  const [today] = useState(() => new Date());
  // `value` only changes to what the wheels show, so they needn't follow it.
  const [picked, setPicked] = useState(value);
  const years = range(FIRST.year, today.getFullYear());
  const year = orFirst(years, picked.year);
  const months = monthsOf(year, today);
  const month = orFirst(months, picked.month);

  return (
    <ConfirmActionSheet
      title="选择日期"
      titleStyle={styles.title}
      isOpen={isOpen}
      onClose={onClose}
      onOk={() => {
        onConfirm(year, month);
        onClose();
      }}
    >
      <View style={styles.wheels}>
        <Wheel
          label="年份"
          options={years.map((entry) => `${entry}年`)}
          selectedIndex={years.indexOf(year)}
          onChange={(index) => setPicked({ year: years[index], month: value.month })}
        />
        <Wheel
          label="月份"
          options={months.map((entry) => `${entry}月`)}
          selectedIndex={months.indexOf(month)}
          onChange={(index) => setPicked({ year, month: months[index] })}
        />
      </View>
    </ConfirmActionSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: ws(8) },
  wheels: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: ws(14) },
});
