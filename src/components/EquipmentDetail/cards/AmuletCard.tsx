/*
 * Draws a talisman's card from the shared parts: DetailBox gives the frame, and CardBody scrolls
 * the attributes and wearing requirements while the title and the icon row stay in place. The item
 * supplies the texts and icons; the frame pictures are the same for each talisman.
 */
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { EquipmentType, InventoryColor } from '@/core/enums/equipment';
import { ws } from '@/core/scale';

import { FormatText } from '../FormatText';
import { URLS } from '../quality';
import type { AmuletItem } from '../slots';
import { itemHeight, typeIconList } from '../tables';
import { Desc, DescItem } from './blocks';
import { CardBody, CardTitle, DetailBox, type CardProps } from './DetailBox';
import { IconBox } from './IconBox';
import { IconRow } from './IconRow';
import { WornTip } from './TopBox';

/** The talisman's card. */
export function AmuletCard({ item, maskStyle }: CardProps<AmuletItem>) {
  // Needed despite the type, because BaseEquipmentDetail sends whatever is neither "main" nor
  // "sub" here.
  if (item.type !== 'amulet') return null;
  // The quality is fixed to gold and not read from the item.
  const { tips } = URLS[InventoryColor.GOLD];
  // Each attribute is a pair: the URL of its icon, then its text with colour codes. A missing rank
  // shows as "-".
  return (
    <DetailBox
      h={itemHeight.amulet}
      maskStyle={maskStyle}
      bg={tips.bg}
      topBg={tips.headerBg}
      bottomBg={tips.footerBg}
    >
      <WornTip isShown />
      <CardTitle>{item.name}</CardTitle>
      <IconRow
        icon={<IconBox icon={item.icon} frame={tips.borderBgS} />}
        right={<DFastImage source={typeIconList[EquipmentType.Talisman]} size={ws(24)} />}
      >
        <Text.Secondary size={11}>品阶</Text.Secondary>
        <Text textSize="xl">{item.rank ?? '-'}阶</Text>
      </IconRow>
      <Divider />
      <CardBody>
        <DescItem label="附加属性">
          {item.attrs?.map((attr, index) => (
            <View key={index} style={styles.attr}>
              <DFastImage source={{ uri: attr?.[0] }} style={styles.icon} />
              <FormatText content={attr?.[1]} style={styles.text} />
            </View>
          ))}
        </DescItem>
        <Desc level={item.canEquipLevel} godLevel={item.canEquipGodLv} />
      </CardBody>
    </DetailBox>
  );
}

/**
 * The text takes the remaining width, so long attributes wrap beside their icon.
 */
const styles = StyleSheet.create({
  attr: { flexDirection: 'row', gap: ws(4), marginTop: ws(2) },
  icon: { width: ws(14), height: ws(14), marginTop: ws(2.5) },
  text: { flex: 1 },
});
