import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { SettingSwitch, type SettingSwitchProps } from '../SettingSwitch';

/** The small heading above a block; `children` go to its right end. */
export function BlockLabel({ text, children }: { text: string; children?: ReactNode }) {
  return (
    <View style={[styles.row, styles.label]}>
      <Text.Secondary size={12} role="heading">
        {text}
      </Text.Secondary>
      {children}
    </View>
  );
}

export function SwitchBlock({ switches }: { switches: SettingSwitchProps[] }) {
  return (
    <View style={styles.block}>
      {switches.map((entry, place) => (
        <Fragment key={entry.label}>
          {place > 0 && <Divider type="gradientDark" />}
          <View style={[styles.row, styles.switchRow]}>
            <Text>{entry.label}</Text>
            <SettingSwitch {...entry} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  label: { height: ws(30), marginTop: ws(4) },
  switchRow: { height: ws(48) },
  block: { marginBottom: ws(8), backgroundColor: styleConfig.background.$defaultColor },
});
