import { StyleSheet } from 'react-native';

import { URLS } from '@/components/EquipmentDetail/quality';
import { Stars } from '@/components/EquipmentDetail/Stars';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { InventoryColor } from '@/core/enums/equipment';
import type { GemConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';
import { starCountOf } from '@/data/encyclopedia/gemStars';

import { starSourceOf } from '../shared/EquipmentDetailModal';
import { FramedIcon } from '../shared/FramedIcon';
import { ROW_GROUND } from '../shared/RowBox';

const FRAME = URLS[InventoryColor.ORANGE].tips.borderBgS;

export function GemItem({ item, onPress }: { item: GemConfigItem; onPress: () => void }) {
  const stars = starCountOf(item);
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <FramedIcon icon={item.icon} frame={FRAME} width={ws(48)} />
      <Text.Main size={12} numberOfLines={1} style={styles.name}>
        {item.name}
      </Text.Main>
      <Stars lightStar activeNum={stars} space={1} mt={3} starSource={starSourceOf(stars)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    height: ws(110),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ws(6),
    borderWidth: ws(0.33),
    borderColor: styleConfig.text.color.$label,
    backgroundColor: ROW_GROUND,
  },
  name: { marginTop: ws(6) },
});
