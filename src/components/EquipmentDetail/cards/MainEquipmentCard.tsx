import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import type { LegendGem } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { alternatingAtMarkers } from '../attrLines';
import { FormatText } from '../FormatText';
import { ListItem } from '../ListItem';
import { qualityOf } from '../quality';
import type { CardItem } from '../slots';
import { Stars } from '../Stars';
import { equipmentPicture, itemHeight } from '../tables';
import { AttrBlock, Desc, DescItem, MarkedLines } from './blocks';
import { CardBody, DetailBox, type CardProps } from './DetailBox';
import { TopBox, type TopBoxOptions } from './TopBox';

export interface MainEquipmentOptions extends TopBoxOptions {
  hideGem?: boolean;
  /** Already scaled, like `h`. */
  w?: number;
  h?: number;
  /** Replaces the description and the requirements, and doesn't scroll. */
  footer?: (item: CardItem) => ReactNode;
}

/** The card of an item in a legendary slot. */
export function MainEquipmentCard({
  item,
  maskStyle,
  from,
  hideGem,
  hideWear,
  w,
  h = itemHeight.main,
  footer,
}: CardProps<CardItem> & MainEquipmentOptions) {
  if (item.type !== 'main') return null;
  const { tips } = qualityOf(item.inventoryColor);
  const { legendAttr, curseInnateBuff, milestoneAttr } = item;
  return (
    <DetailBox
      w={w}
      h={h}
      maskStyle={maskStyle}
      bg={tips.bg}
      topBg={from === 'bdRank' ? undefined : tips.headerBg}
      bottomBg={tips.footerBg}
    >
      <TopBox item={item} from={from} hideWear={hideWear} />
      <CardBody>
        <AttrBlock label="战斗等级" lines={item.battleLevel} />
        <AttrBlock label="加成属性" lines={item.innateAttr} />
        <AttrBlock label="魔法属性" lines={item.magicAttr} />
        {!hideGem && !!item.hasLegendGemHole && <GemBlock gem={item.legendGem ?? {}} />}
        {!!legendAttr?.length && (
          <DescItem label="传奇属性">
            <MarkedLines lines={legendAttr.map((text) => ({ text, isActive: true }))} />
          </DescItem>
        )}
        {!!curseInnateBuff?.length && (
          <AttrBlock
            label="灾厄属性"
            lines={[...curseInnateBuff, ...(item.curseInnateDeBuff ?? [])]}
          />
        )}
        <AttrBlock label="祝祷属性" lines={item.stableTeamInnate} />
        <AttrBlock label="强化属性" lines={item.strengthenAttr} />
        {!!milestoneAttr?.length && (
          <DescItem label="突破属性">
            {milestoneAttr.map((milestone, index) => (
              <ListItem key={index} isActive uri={milestone?.icon}>
                <FormatText content={milestone?.desc} />
              </ListItem>
            ))}
          </DescItem>
        )}
        {!!item.huanhua && <FormatText content={item.huanhua} />}
        {!footer && (
          <Desc
            desc={item.inventoryDesc}
            level={item.canEquipLevel}
            godLevel={item.canEquipGodLv}
            career={item.inventoryCareer}
          />
        )}
      </CardBody>
      {footer?.(item)}
    </DetailBox>
  );
}

function GemBlock({ gem }: { gem: LegendGem }) {
  return (
    <DescItem label="宝石属性">
      <View style={styles.gemRow}>
        <View style={styles.socket}>
          {gem.legendGemIcon ? (
            <DFastImage source={{ uri: gem.legendGemIcon }} size={ws(30)} />
          ) : (
            <DFastImage source={equipmentPicture('icon/weixiangqian')} style={styles.empty} />
          )}
          {!!gem.legendGemLevel && (
            <Text size={8} style={styles.level}>
              {gem.legendGemLevel}
            </Text>
          )}
        </View>
        <View style={styles.gemName}>
          <Text size={13}>{gem.legendGemName || '未镶嵌'}</Text>
          {!!gem.legendGemId && (
            <Stars total={gem.legendGemStarLimit} activeNum={gem.legendGemStarLv} />
          )}
        </View>
      </View>
      <MarkedLines lines={alternatingAtMarkers(gem.legendGemAttr)} />
    </DescItem>
  );
}

const styles = StyleSheet.create({
  gemRow: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  socket: { width: ws(30), height: ws(30), alignItems: 'center', justifyContent: 'center' },
  empty: { width: ws(20), height: ws(20), opacity: 0.6 },
  level: {
    position: 'absolute',
    bottom: -ws(2),
    paddingHorizontal: ws(3),
    backgroundColor: 'rgba(8,5,3,0.7)',
  },
  gemName: { flex: 1 },
});
