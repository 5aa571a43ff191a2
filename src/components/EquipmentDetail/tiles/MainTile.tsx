import { StyleSheet } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

import { LevelPlate } from '../LevelPlate';
import { qualityOf } from '../quality';
import type { CardItem } from '../slots';
import { equipmentPicture, typeEmptyList } from '../tables';
import { Tile, type ShowType, type TileProps } from './Tile';

const SIZES: Record<ShowType, { width: number; height: number }> = {
  default: { width: ws(52.67), height: ws(109.33) },
  double: { width: ws(52.67), height: ws(95) },
  simple: { width: ws(46), height: ws(96) },
  simpleDouble: { width: ws(36.33), height: ws(74) },
};

/** The tile of a legendary slot. */
export function MainTile({ item, showType = 'default', ...props }: TileProps<CardItem>) {
  const { inventoryId, inventoryPosition = 0, inventoryIcon } = item;
  const gemIcon = item.legendGem?.legendGemIcon;
  return (
    <Tile {...props} {...SIZES[showType]} position={inventoryPosition} isEmpty={!inventoryId}>
      {!!inventoryId && (
        <DFastImage
          source={qualityOf(item.inventoryColor).tips.borderBg}
          resizeMode="stretch"
          style={[StyleSheet.absoluteFill, styles.quality]}
        />
      )}
      <DFastImage
        source={inventoryId ? { uri: inventoryIcon } : typeEmptyList[inventoryPosition]}
        resizeMode="contain"
        style={styles.icon}
      />
      {!!gemIcon && (
        <DFastImage
          source={equipmentPicture('icon/vx_baoguo_xiangqian_glow01_03')}
          style={styles.glow}
        />
      )}
      {!!(gemIcon || item.hasLegendGemHole) && (
        <DFastImage
          source={gemIcon ? { uri: gemIcon } : equipmentPicture('icon/weixiangqian')}
          style={styles.gem}
        />
      )}
      <LevelPlate level={item.strengthenLevel} bottom={ws(6)} />
      {!!item.hasHeritage && (
        <DFastImage
          source={equipmentPicture('icon/gui_icon_chuancheng_jinghua')}
          style={styles.heritage}
        />
      )}
    </Tile>
  );
}

const styles = StyleSheet.create({
  quality: { opacity: 0.8 },
  icon: { width: '90%', height: '92%' },
  glow: { position: 'absolute', bottom: 0, width: ws(60), height: ws(60) },
  gem: { position: 'absolute', bottom: ws(16), width: ws(28), height: ws(28) },
  heritage: { position: 'absolute', top: ws(3), right: ws(3), width: ws(12), height: ws(12) },
});
