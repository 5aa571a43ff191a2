/*
 * Draws the card of the legendary gem set in a piece of equipment. The texts, stars and icon come
 * from `item.legendGem`; the item around it only decides whether there is a card at all.
 * Attributes pass through activeUntilMarker, which removes the markers and flags each line, before
 * MarkedLines draws them.
 */
import { Divider } from '@/components/decor/Divider';
import type { ImageSource } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { EquipmentType, InventoryColor } from '@/core/enums/equipment';
import { ws } from '@/core/scale';

import { activeUntilMarker } from '../attrLines';
import { FormatText } from '../FormatText';
import { URLS } from '../quality';
import type { CardItem } from '../slots';
import { Stars } from '../Stars';
import { equipmentPicture, itemHeight } from '../tables';
import { MarkedLines } from './blocks';
import { CardBody, CardTitle, DetailBox, type CardProps } from './DetailBox';
import { IconBox } from './IconBox';
import { IconRow } from './IconRow';
import { WornTip } from './TopBox';

interface GemCardProps extends CardProps<CardItem> {
  /** Replaces the lit star. */
  starSource?: ImageSource;
}

/** The card of the legendary gem that sits in `item`. */
export function GemCard({ item, maskStyle, starSource }: GemCardProps) {
  const gem = item.legendGem;
  // In the carousel a refused item still takes up its page, which then stays empty.
  if (!gem || item.type !== 'main' || item.inventoryPosition === EquipmentType.Talisman)
    return null;
  // The frame is orange whatever the quality of the item that holds the gem.
  const frame = URLS[InventoryColor.ORANGE].tips.borderBgS;
  // A level of 3 adds "·3级" to the name. The `!!` matters for level 0, which would otherwise be
  // printed as a bare 0. No `topBg` is given, so this card has no header picture.
  return (
    <DetailBox
      h={itemHeight.gem}
      maskStyle={maskStyle}
      bg={equipmentPicture('legend/gui_img_common_tipsbg8')}
      bottomBg={equipmentPicture('legend/gui_img_common_tipsweibu8')}
      bottomHeight={ws(93.7)}
    >
      <WornTip isShown={false} />
      <CardTitle>
        {gem.legendGemName}
        {!!gem.legendGemLevel && `·${gem.legendGemLevel}级`}
      </CardTitle>
      <IconRow icon={<IconBox icon={gem.legendGemIcon} frame={frame} width={ws(40)} />}>
        <Text.Secondary size={12}>传奇宝石</Text.Secondary>
        <Stars
          space={4}
          starSource={starSource}
          total={gem.legendGemStarLimit}
          activeNum={gem.legendGemStarLv}
        />
      </IconRow>
      <Divider />
      <CardBody>
        <MarkedLines keepsColors lines={activeUntilMarker(gem.legendGemAttr)} />
        <FormatText content="@#211镶孔类型：传奇" />
        <FormatText content={gem.legendGemDesc} />
      </CardBody>
    </DetailBox>
  );
}
