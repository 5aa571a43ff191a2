import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

const MEDALS = [
  images['bd/badge/huizhang-1'].source,
  images['bd/badge/huizhang-2'].source,
  images['bd/badge/huizhang-3'].source,
  images['bd/badge/huizhang-4'].source,
];
/** The medals of the first three need no number. */
const FIRST_NUMBER = 3;

interface RankBadgeProps {
  /** The zero-based rank. */
  index: number;
  style?: StyleProp<ViewStyle>;
}

/** A rank's medal, overlaid on its parent's corner. */
export function RankBadge({ index, style }: RankBadgeProps) {
  return (
    <View style={[styles.badge, style]}>
      <DFastImage
        source={MEDALS[index] ?? images['bd/badge/grey-4'].source}
        style={StyleSheet.absoluteFill}
      />
      {index >= FIRST_NUMBER && <Text style={styles.number}>{index + 1}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -ws(2),
    left: -ws(2),
    zIndex: 12,
    width: ws(21),
    height: ws(21),
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: ws(10.4), color: '#C1C1C1' },
});
