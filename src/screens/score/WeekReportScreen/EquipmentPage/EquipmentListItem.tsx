import { StyleSheet, View } from 'react-native';

import { reportImages } from '@/assets/reportImages';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { qualityOf } from '@/components/EquipmentDetail/quality';
import { Search2Icon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import type { EquipmentItem } from './useNewEquipment';

interface EquipmentListItemProps {
  item: EquipmentItem;
  /** Of the role that got the item. */
  name: string;
  onPress: () => void;
}

const LEGENDARY = qualityOf(6);

export function EquipmentListItem({ item, name, onPress }: EquipmentListItemProps) {
  return (
    <PatternBox patternSize={ws(30)} boxStyle={styles.card}>
      {item.isNew && (
        <View style={styles.tag}>
          <DFastImage
            source={reportImages['achievement/report/bade-s'].source}
            style={StyleSheet.absoluteFill}
          />
          <Text size={10} color={styleConfig.text.color.$lighter}>
            新增
          </Text>
        </View>
      )}
      <Text.Primary size={15} textAlign="center">
        {item.inventoryName}
        {!!item.strengthenLevel && ` +${item.strengthenLevel}`}
      </Text.Primary>
      <View style={styles.summary}>
        <View style={styles.picture}>
          <DFastImage
            source={LEGENDARY.borderBg}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <DFastImage
            source={{ uri: item.inventoryIcon ?? '' }}
            resizeMode="contain"
            style={styles.icon}
          />
        </View>
        <View style={styles.figures}>
          <View>
            <Text.Secondary size={11}>{item.baseAttrName}</Text.Secondary>
            <Text size={15}>{item.totalAttrValue ?? 0}</Text>
          </View>
          <View>
            <Text.Secondary size={11}>评分</Text.Secondary>
            <Text size={15}>
              {item.baseMark ?? 0}({item.totalMark ?? 0})
            </Text>
          </View>
        </View>
        <Touchable
          aria-label={`查看${item.inventoryName ?? ''}详情`}
          hitSlop={12}
          onPress={onPress}
          style={styles.detail}
        >
          <Search2Icon size={ws(14)} color={styleConfig.icon.$defaultColor} />
        </Touchable>
      </View>
      <Text size={12}>战斗等级</Text>
      {item.battleLevel?.map((line, index) => (
        <FormatText key={index} content={line} />
      ))}
      <Text.Secondary size={12}>加成属性：{item.innateAttr?.length ?? 0}</Text.Secondary>
      <Text.Secondary size={12}>魔法属性：{item.magicAttr?.length ?? 0}</Text.Secondary>
      {!!item.canEquipLevel && (
        <Text.Secondary size={12}>
          <LevelLimit item={item} size={12} />
        </Text.Secondary>
      )}
      <Text.Secondary size={12} numberOfLines={1}>
        获得者：{name}
      </Text.Secondary>
    </PatternBox>
  );
}

/** Goes inside a text, whose colour it takes. */
export function LevelLimit({ item, size }: { item: Partial<EquipmentItem>; size: number }) {
  return (
    <>
      等级限制：{item.canEquipLevel}
      {Number(item.canEquipGodLv) > 0 && (
        <Text size={size} color={styleConfig.color.$purple}>
          ({item.canEquipGodLv})
        </Text>
      )}
      级
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: ws(3), padding: ws(14), paddingTop: ws(18) },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: ws(35),
    height: ws(15),
    alignItems: 'center',
    justifyContent: 'center',
  },
  summary: {
    flexDirection: 'row',
    gap: ws(10),
    marginVertical: ws(5),
    paddingBottom: ws(10),
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
  },
  picture: { width: ws(40), height: ws(76) },
  icon: { flex: 1, margin: ws(3) },
  figures: { flex: 1, justifyContent: 'space-between' },
  detail: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: ws(20),
    height: ws(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$color,
  },
});
