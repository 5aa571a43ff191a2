import { StyleSheet } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { EquipmentType } from '@/core/enums/equipment';
import { ws } from '@/core/scale';

import type { AmuletItem, CardItem } from '../slots';
import { typeEmptyList } from '../tables';
import { MainTile } from './MainTile';
import { SubTile } from './SubTile';
import { Tile, type TileProps } from './Tile';

/** The tile of a slot, filled or empty, by the item's `type`. */
export function EquipmentItem(props: TileProps<CardItem | AmuletItem>) {
  switch (props.item.type) {
    case 'main':
      return <MainTile {...props} />;
    case 'sub':
      return <SubTile {...props} />;
    case 'amulet':
      return <AmuletTile {...props} />;
    default:
      return null;
  }
}

function AmuletTile({ item: { icon }, onPress, showTip, style }: TileProps<AmuletItem>) {
  return (
    <Tile
      position={EquipmentType.Talisman}
      isEmpty={!icon}
      width={ws(52.67)}
      height={ws(52.67)}
      onPress={onPress}
      showTip={showTip}
      style={style}
    >
      <DFastImage
        source={icon ? { uri: icon } : typeEmptyList[EquipmentType.Talisman]}
        style={StyleSheet.absoluteFill}
      />
    </Tile>
  );
}
