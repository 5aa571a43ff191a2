import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import type { NormalGem } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { LevelPlate } from '../LevelPlate';
import { qualityOf } from '../quality';
import type { CardItem } from '../slots';
import { baoshiList, hasTallIcon, typeEmptyList } from '../tables';
import { Tile, type TileProps } from './Tile';

const SOCKET_COLORS = [undefined, 'red', 'yellow', 'blue'] as const;

/** The tile of a set slot. */
export function SubTile({ item, showType, ...props }: TileProps<CardItem>) {
  const { inventoryId, inventoryPosition = 0, normalGems } = item;
  const side = ws(showType === 'simple' ? 48 : 54);
  const frame = qualityOf(item.inventoryColor).tips.borderBgS;
  return (
    <Tile {...props} width={side} height={side} position={inventoryPosition} isEmpty={!inventoryId}>
      {inventoryId ? (
        <>
          <DFastImage source={frame} style={[StyleSheet.absoluteFill, styles.light]} />
          <DFastImage
            source={{ uri: item.inventoryIcon }}
            style={{ width: ws(hasTallIcon(inventoryPosition) ? 30 : 47), height: ws(47) }}
          />
          <DFastImage source={frame} style={[StyleSheet.absoluteFill, styles.tint]} />
        </>
      ) : (
        <DFastImage source={typeEmptyList[inventoryPosition]} style={StyleSheet.absoluteFill} />
      )}
      {!!normalGems?.length && (
        <View style={styles.sockets}>
          {normalGems.map((gem, index) => (
            <Socket key={index} gem={gem} />
          ))}
        </View>
      )}
      <LevelPlate level={item.strengthenLevel} bottom={ws(2)} />
    </Tile>
  );
}

function Socket({ gem }: { gem: NormalGem | null }) {
  const color = SOCKET_COLORS[gem?.normalGemColor ?? 0];
  return (
    <View style={styles.socket}>
      {color && <DFastImage source={baoshiList[color]} style={StyleSheet.absoluteFill} />}
      {color && !!gem?.normalGemIcon && (
        <DFastImage source={baoshiList[`${color}Dot`]} size={ws(6)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  light: { opacity: 0.7 },
  tint: { opacity: 0.3 },
  sockets: {
    position: 'absolute',
    bottom: ws(14),
    width: ws(40),
    height: ws(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(1),
  },
  socket: { width: ws(10), height: ws(10), alignItems: 'center', justifyContent: 'center' },
});
