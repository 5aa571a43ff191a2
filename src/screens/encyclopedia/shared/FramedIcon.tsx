import { StyleSheet, View } from 'react-native';

import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { URLS } from '@/components/EquipmentDetail/quality';
import { TILE_GROUND } from '@/components/EquipmentDetail/tiles/Tile';
import { InventoryColor } from '@/core/enums/equipment';

export const SUIT_FRAME = { frame: URLS[InventoryColor.GREEN].tips.borderBgS, frameOpacity: 0.3 };

interface FramedIconProps {
  icon?: string;
  frame: ImageSource;
  frameOpacity?: number;
  width: number;
  height?: number;
}

export function FramedIcon({ icon, frame, frameOpacity, width, height = width }: FramedIconProps) {
  return (
    <View style={{ width, height, backgroundColor: TILE_GROUND }}>
      <DFastImage
        source={frame}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, { opacity: frameOpacity }]}
      />
      {!!icon && (
        <DFastImage source={{ uri: icon }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
