import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

/** The colours of the first ranks; the last one is for all others. */
const RECT_BG = ['#FF9579', '#D29064', '#C69A6F', '#777777'];

const rankColor = (index: number) => RECT_BG[Math.min(index, RECT_BG.length - 1)];

/** One topic of the ranking. */
export function HotItem({ name, index }: { name: string; index: number }) {
  const navigation = useRootNavigation();
  return (
    <Touchable
      accessibilityRole="none"
      onPress={() => navigation.navigate('topicScreen', { topicName: name })}
      style={styles.row}
    >
      <Text style={[styles.rank, { color: rankColor(index) }]}>{index + 1}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(50),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  rank: { width: ws(34), fontSize: ws(18) },
  name: { flex: 1, fontSize: ws(16) },
});
