import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import type { NormalGem, SuitInfo } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { activeUntilMarker } from '../attrLines';
import { FormatText } from '../FormatText';
import { qualityOf } from '../quality';
import type { CardItem } from '../slots';
import { gemBg, hasTallIcon } from '../tables';
import { AttrBlock, Desc, DescItem, MarkedLines } from './blocks';
import { CardBody, DetailBox, type CardProps } from './DetailBox';
import { TopBox, type TopBoxOptions } from './TopBox';

interface SubEquipmentCardProps extends CardProps<CardItem>, TopBoxOptions {
  /** The card shows the one whose `id` is the item's `suitid`. */
  suits?: readonly SuitInfo[] | null;
}

/** The card of a set item. */
export function SubEquipmentCard({
  item,
  suits,
  maskStyle,
  from,
  hideWear,
}: SubEquipmentCardProps) {
  if (item.type !== 'sub') return null;
  const { tips } = qualityOf(item.inventoryColor);
  const { suitid, normalGems } = item;
  // Without this an item of no set would match a set without an id.
  const hasSet = suitid !== undefined && suitid !== null;
  const suit = hasSet ? suits?.find((one) => String(one?.id) === String(suitid)) : undefined;
  return (
    <DetailBox
      h={ws(375)}
      maskStyle={maskStyle}
      bg={tips.bg}
      topBg={from === 'bdRank' ? undefined : tips.headerBg}
      bottomBg={tips.footerBg}
    >
      <TopBox
        item={item}
        size={hasTallIcon(item.inventoryPosition) ? 'l' : 's'}
        from={from}
        hideWear={hideWear}
      />
      <CardBody>
        <AttrBlock label="战斗等级" lines={item.battleLevel} />
        <AttrBlock label="加成属性" lines={item.innateAttr} />
        <AttrBlock label="魔法属性" lines={item.magicAttr} />
        {!!normalGems?.length && (
          <DescItem label="宝石属性">
            {normalGems.map((gem, index) => (
              <SocketRow key={index} gem={gem ?? {}} />
            ))}
          </DescItem>
        )}
        <AttrBlock lines={item.normalGemRewardAttr} />
        <AttrBlock label="强化属性" lines={item.strengthenAttr} />
        {!!suit?.name && (
          <DescItem label="套装属性">
            <FormatText content={suit.name} />
            <MarkedLines type="green" lines={activeUntilMarker(suit.attrs)} />
          </DescItem>
        )}
        {!!suit?.inventoryDescs?.length && (
          <AttrBlock lines={[suit.desc ?? '', ...suit.inventoryDescs]} />
        )}
        <Desc
          desc={item.inventoryDesc}
          level={item.canEquipLevel}
          godLevel={item.canEquipGodLv}
          career={item.inventoryCareer}
        />
      </CardBody>
    </DetailBox>
  );
}

function SocketRow({ gem }: { gem: Partial<NormalGem> }) {
  const { normalGemColor, normalGemIcon, normalGemName, normalGemAttr } = gem;
  return (
    <View style={styles.row}>
      <View style={styles.socket}>
        <DFastImage source={gemBg[normalGemColor || 1]} style={StyleSheet.absoluteFill} />
        {!!normalGemIcon && <DFastImage source={{ uri: normalGemIcon }} size={ws(16)} />}
      </View>
      <Text.Secondary size={13} style={styles.text}>
        {normalGemName ? `${normalGemName}：${normalGemAttr ?? ''}` : '未镶嵌'}
      </Text.Secondary>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  socket: { width: ws(22), height: ws(22), alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
