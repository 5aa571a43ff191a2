import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { URLS } from '@/components/EquipmentDetail/quality';
import { TILE_GROUND } from '@/components/EquipmentDetail/tiles/Tile';
import { InventoryColor } from '@/core/enums/equipment';

/** Drops of the lower qualities have no pictures. */
const LOOKS: Partial<Record<number, { name: string; frame: ImageSource; mark: ImageSource }>> = {
  [InventoryColor.ORANGE]: {
    name: '橙装',
    frame: URLS[InventoryColor.ORANGE].tips.borderBgS,
    mark: achievementImages['achievement/records/inventory-yellow'].source,
  },
  [InventoryColor.GREEN]: {
    name: '绿装',
    frame: URLS[InventoryColor.GREEN].tips.borderBgS,
    mark: achievementImages['achievement/records/inventory-green'].source,
  },
};

interface DropTileProps {
  color?: number;
  size: number;
  children?: ReactNode;
}

/** A dropped item, of which only the quality shows. */
export function DropTile({ color = 0, size, children }: DropTileProps) {
  const look = LOOKS[color];
  return (
    <View testID="drop" style={{ width: size, height: size, backgroundColor: TILE_GROUND }}>
      {look && (
        <View accessible role="img" aria-label={look.name} style={StyleSheet.absoluteFill}>
          <DFastImage source={look.frame} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <DFastImage source={look.mark} resizeMode="contain" style={StyleSheet.absoluteFill} />
        </View>
      )}
      {children}
    </View>
  );
}
