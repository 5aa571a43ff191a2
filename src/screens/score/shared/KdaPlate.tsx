import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface KdaPlateProps {
  isTheBest?: boolean;
  /** The form for a table's cell. */
  small?: boolean;
  children: string | number;
}

/** A player's KDA; the best player of the match gets a wider, lit plate. */
export function KdaPlate({ isTheBest, small, children }: KdaPlateProps) {
  const { source, width } =
    achievementImages[`achievement/records/${isTheBest ? 'holy-score-best-bg' : 'holy-score-bg'}`];
  const height = ws(small ? 15 : 17);
  return (
    <View style={{ height, minWidth: ws(small && isTheBest ? 60 : width) }}>
      <DFastImage source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text size={small ? 10 : 11} numberOfLines={1} style={[styles.text, { lineHeight: height }]}>
        {isTheBest ? `最佳 ${children}` : children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: ws(6), textAlign: 'center', color: styleConfig.text.color.$lighter },
});
