import { StyleSheet, View } from 'react-native';

import { Trend } from '@/components/decor/Trend';
import { BorderIcon } from '@/components/icons/records';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** A large figure over an ornamental frame. */
export function BigFigure({ size, children }: { size: number; children: number | string }) {
  return (
    <View style={styles.figure}>
      <View style={styles.frame}>
        <BorderIcon size={ws(60)} color={styleConfig.border.$thinColor} />
      </View>
      <Text.Main size={size}>{children}</Text.Main>
    </View>
  );
}

interface ChangeProps {
  /** Hundredths of a per cent. */
  pre?: number | null;
  /** The label is above the figure. */
  stacked?: boolean;
}

/** The change against the week before. */
export function Change({ pre, stacked }: ChangeProps) {
  const percent = Math.round(pre ?? 0) / 100;
  const { $light, $dark } = styleConfig.text.color;
  return (
    <View style={!stacked && styles.line}>
      <Text size={11} color="#AA9770">
        相比前期
      </Text>
      <Trend direction={percent < 0 ? 'down' : 'up'} color={percent < 0 ? $dark : $light}>
        {percent}%
      </Trend>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { minWidth: ws(60), height: ws(60), alignItems: 'center', justifyContent: 'center' },
  frame: { position: 'absolute' },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
});
