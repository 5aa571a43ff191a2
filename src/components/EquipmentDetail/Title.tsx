/*
 * Draws a section heading between two copies of one line picture, the right one mirrored, which
 * share the width that the title leaves free.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

const line = equipmentImages['bd/wanzhengfengxian'];

interface TitleProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/** A section title on a line. The line is two halves, so the title fits on any background. */
export function Title({ title, style }: TitleProps) {
  return (
    <View style={[styles.row, style]}>
      <DFastImage source={line.source} resizeMode="stretch" style={styles.line} />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.text}>
        {title}
      </Text>
      <DFastImage source={line.source} resizeMode="stretch" style={[styles.line, styles.right]} />
    </View>
  );
}

/**
 * Equal `flex` on both lines keeps the title centred. The title may shrink, so a long one is cut
 * to its single line instead of widening the row. The line's height is the picture's own, scaled.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: ws(12),
    marginTop: ws(18),
    marginBottom: ws(10),
  },
  line: { flex: 1, height: ws(line.height) },
  right: { transform: [{ scaleX: -1 }] },
  text: { flexShrink: 1, color: '#B38C59' },
});
