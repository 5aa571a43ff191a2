import { StyleSheet, Switch, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { switchThumb } from '@/platform/switchThumb';

export interface SettingSwitchProps {
  label: string;
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
}

const TRACK = { false: '#1d1a16', true: '#833718' };
const { $secondary, $lighter } = styleConfig.text.color;

/** The system's switch in the app's colours. */
export function SettingSwitch({ label, value, disabled, onChange }: SettingSwitchProps) {
  return (
    <View style={[styles.frame, value && styles.on, disabled && styles.disabled]}>
      <Switch
        aria-label={label}
        value={value}
        disabled={disabled}
        onValueChange={onChange}
        trackColor={TRACK}
        ios_backgroundColor={TRACK.false}
        {...switchThumb(value ? $lighter : $secondary)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    padding: ws(2),
    borderWidth: ws(0.7),
    borderRadius: ws(20),
    borderColor: '#55452F',
    backgroundColor: TRACK.false,
    transform: [{ scale: 0.8 }],
    transformOrigin: 'right',
  },
  on: { borderColor: '#A27A48', backgroundColor: TRACK.true },
  disabled: { opacity: 0.5 },
});
