import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { UpIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface TrendProps {
  /** Without it there is no arrow. */
  direction?: 'up' | 'down';
  /** The figure. */
  children?: ReactNode;
  /** Of the arrow and the figure. Default: green for up, red for down. */
  color?: string;
  /** For a figure in another colour than its arrow. */
  textColor?: string;
  arrowSize?: number;
  /** Design points. */
  textSize?: number;
  /** The arrow follows the figure. */
  arrowLast?: boolean;
  style?: StyleProp<ViewStyle>;
}

const DIRECTIONS = {
  up: { color: '#64D460', name: '上升' },
  down: { color: '#B75228', name: '下降' },
};

/** A change: an arrow and a figure. */
export function Trend({
  direction,
  children,
  color = direction && DIRECTIONS[direction].color,
  textColor = color,
  arrowSize = ws(14),
  textSize = 11,
  arrowLast,
  style,
}: TrendProps) {
  return (
    <View style={[styles.row, arrowLast && styles.reversed, style]}>
      {direction && (
        <View
          accessible
          role="img"
          aria-label={DIRECTIONS[direction].name}
          style={direction === 'down' && styles.turned}
        >
          <UpIcon size={arrowSize} color={color} />
        </View>
      )}
      <Text size={textSize} color={textColor} numberOfLines={1}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  turned: { transform: [{ rotate: '180deg' }] },
});
