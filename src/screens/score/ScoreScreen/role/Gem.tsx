import { StyleSheet, View } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { DFastImage } from '@/components/DFastImage';
import { TILE_GROUND } from '@/components/EquipmentDetail/tiles/Tile';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface GemProps {
  num?: number | string;
  /** Design points. */
  side: number;
  textSize: number;
}

/** The resonance emblem over its figure. */
export function Gem({ num, side, textSize }: GemProps) {
  return (
    <View style={[styles.box, { width: ws(side), height: ws(side) }]}>
      <DFastImage
        source={roleSheetImages['achievement/role/gongmingdu'].source}
        size={ws(side * 0.84)}
        style={styles.emblem}
      />
      <DFastImage
        source={roleSheetImages['achievement/role/gongmingdu-yinying'].source}
        resizeMode="stretch"
        style={styles.shade}
      />
      <Text size={textSize} numberOfLines={1} style={styles.figure}>
        {num || 0}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'flex-end', backgroundColor: TILE_GROUND },
  emblem: { position: 'absolute', top: 0 },
  shade: { position: 'absolute', bottom: 0, width: '100%', height: '34%' },
  figure: { marginBottom: '4%', color: '#eeca3f' },
});
