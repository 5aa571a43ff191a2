import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import { equipmentPicture, typeText } from '../tables';

export const TILE_GROUND = '#110D07';

/** "default" and "double" are the role sheet's sizes for one and two weapon sets, the others the build card's. */
export type ShowType = 'default' | 'double' | 'simple' | 'simpleDouble';

export interface TileProps<Item> {
  item: Item;
  /** Without it the tile doesn't react. */
  onPress?: () => void;
  /** Shows the slot's name above the tile. */
  showTip?: boolean;
  showType?: ShowType;
  style?: StyleProp<ViewStyle>;
}

interface FrameProps extends Omit<TileProps<never>, 'item' | 'showType'> {
  position?: number;
  isEmpty: boolean;
  width: number;
  height: number;
  children: ReactNode;
}

/** What all tiles share: the dark box, the brass frame over it and the slot's name. */
export function Tile({
  position = 0,
  isEmpty,
  width,
  height,
  onPress,
  showTip,
  style,
  children,
}: FrameProps) {
  const name = typeText[position] ?? '装备';
  const frame = equipmentPicture(
    height > width
      ? 'gui_img_baoguo_zhuangbei_teshukuang1'
      : 'gui_img_baoguo_zhuangbei_teshukuang2',
  );
  return (
    <Touchable
      accessibilityLabel={isEmpty ? `${name}，未装备` : name}
      disabled={!onPress}
      onPress={onPress}
      style={[{ width, height }, style]}
    >
      <View style={styles.box}>{children}</View>
      <DFastImage source={frame} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {showTip && <EquipmentTip index={position} />}
    </Touchable>
  );
}

/** The name of a slot, over the top edge of its tile. */
function EquipmentTip({ index }: { index: number }) {
  return (
    <View style={styles.tip}>
      <Text size={10}>{typeText[index]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: TILE_GROUND,
  },
  tip: {
    position: 'absolute',
    top: -ws(18),
    left: 0,
    right: 0,
    height: ws(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#927C55',
    backgroundColor: '#1d1a16',
  },
});
