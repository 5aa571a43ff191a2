import { StyleSheet } from 'react-native';

import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

export function SettingItem({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Text>{label}</Text>
      <ArrowRight2Icon size={ws(16)} color={styleConfig.text.color.$secondary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ws(52),
    marginTop: ws(8),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
