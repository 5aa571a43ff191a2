import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { Skill } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { TILE_GROUND } from './Tile';

interface SkillIconProps<Item> {
  item: Item;
  /** Without it the icon doesn't react. */
  onPress?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

export function SkillIcon<Item extends Skill>({ item, onPress, style }: SkillIconProps<Item>) {
  return (
    <Touchable
      accessibilityLabel={item.icon ? item.name || '技能' : '技能，未装备'}
      disabled={!onPress}
      onPress={() => onPress?.(item)}
      style={[styles.circle, style]}
    >
      <DFastImage
        source={item.icon ? { uri: item.icon } : equipmentImages['bd/empty-bg'].source}
        style={StyleSheet.absoluteFill}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: ws(50),
    height: ws(50),
    borderRadius: ws(25),
    borderWidth: ws(1),
    borderColor: styleConfig.text.color.$inactive,
    overflow: 'hidden',
    backgroundColor: TILE_GROUND,
  },
});
