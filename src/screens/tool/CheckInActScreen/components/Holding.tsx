import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { welfareImages } from '@/assets/welfareImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface HoldingProps {
  label?: string;
  kind: 'card' | 'points';
  amount: number | string;
  children?: ReactNode;
}

/** A number of make-up cards or points, after their picture. */
export function Holding({ label, kind, amount, children }: HoldingProps) {
  return (
    <View style={styles.row}>
      {!!label && <Text.Secondary size={12}>{label}</Text.Secondary>}
      <DFastImage source={welfareImages[`act/${kind}`].source} size={ws(18)} />
      <Text.Primary textSize="s">{amount}</Text.Primary>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(5) },
});
