import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import Sortable, { useItemContext } from 'react-native-sortables';

import { AddWithCircleIcon, DragIcon, RemoveIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { PlayTypeSetting } from '@/core/records/welfare';
import { ws } from '@/core/scale';

const PERIOD_COLORS = { day: '#A29172', week: '#9B835D', month: '#92715c' };
const DRAG_COLOR = '#8e7d5a';
const ROW_HEIGHT = ws(40);
const ink = { size: ws(20), color: styleConfig.text.color.$black };

interface RowProps {
  item: PlayTypeSetting;
  onPress: () => void;
}

/** A tracked row; its button untracks it. */
export function SettingItem({ item, onPress }: RowProps) {
  const { isActive } = useItemContext();
  const color = PERIOD_COLORS[item.metric] ?? PERIOD_COLORS.day;
  const ground = useAnimatedStyle(() => ({ backgroundColor: isActive.get() ? DRAG_COLOR : color }));
  return (
    <Animated.View style={[styles.row, ground]}>
      <Sortable.Handle>
        <View aria-label={`拖动${item.title}`} style={styles.end}>
          <DragIcon {...ink} />
        </View>
      </Sortable.Handle>
      <Text.Black numberOfLines={1} style={flex1}>
        {item.title}
      </Text.Black>
      <Touchable aria-label={`移除${item.title}`} onPress={onPress} style={styles.end}>
        <RemoveIcon {...ink} />
      </Touchable>
    </Animated.View>
  );
}

/** An untracked row; its button tracks it. */
export function AddSettingItem({ item, onPress }: RowProps) {
  return (
    <View style={[styles.row, { backgroundColor: PERIOD_COLORS[item.metric] }]}>
      <View style={styles.end} />
      <Text.Black numberOfLines={1} style={flex1}>
        {item.title}
      </Text.Black>
      <Touchable aria-label={`添加${item.title}`} onPress={onPress} style={styles.end}>
        <AddWithCircleIcon {...ink} />
      </Touchable>
    </View>
  );
}

export function PlaceholderRows() {
  return [0, 1, 2].map((row) => <View key={row} style={[styles.row, styles.placeholder]} />);
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  end: { width: ws(44), height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  placeholder: { backgroundColor: PERIOD_COLORS.day },
});
