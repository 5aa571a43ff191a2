import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { LevelPlate } from '../LevelPlate';
import { qualityOf } from '../quality';
import type { CardItem } from '../slots';
import { equipmentPicture, typeIconList } from '../tables';
import { CardTitle } from './DetailBox';
import { IconBox } from './IconBox';
import { ScoreAttr } from './ScoreAttr';

export interface TopBoxOptions {
  /** The rankings show an item that nobody wears: no header picture, no "已装备", no score details. */
  from?: 'bdRank';
  hideWear?: boolean;
}

interface TopBoxProps extends TopBoxOptions {
  item: CardItem;
  /** "l" has the tall icon frame, "s" the square one. */
  size?: 'l' | 's';
}

/** The head of an item's card. */
export function TopBox({ item, size = 'l', from, hideWear }: TopBoxProps) {
  const { inventoryName = '', strengthenLevel, baseMark, totalMark } = item;
  const { tips } = qualityOf(item.inventoryColor);
  const slotIcon = typeIconList[item.inventoryPosition ?? 0];
  return (
    <View>
      <WornTip isShown={from !== 'bdRank' && !hideWear} />
      <CardTitle>
        {inventoryName}
        {!!strengthenLevel && ` +${strengthenLevel}`}
      </CardTitle>
      <View style={styles.row}>
        <IconBox
          icon={item.inventoryIcon}
          frame={size === 'l' ? tips.borderBg : tips.borderBgS}
          height={ws(size === 'l' ? 84 : 42)}
        >
          {!!item.hasHeritage && (
            <DFastImage
              source={equipmentPicture('icon/gui_btn_chuancheng_chuchu')}
              style={styles.heritage}
            />
          )}
          <LevelPlate level={strengthenLevel} bottom={ws(6)} />
        </IconBox>
        <View style={styles.figures}>
          <BaseAttr name={item.baseAttrName} value={item.totalAttrValue} />
          {!!baseMark && (
            <View>
              <Text.Secondary size={11}>评分</Text.Secondary>
              <Text size={13}>
                {baseMark}
                {typeof totalMark === 'number' && (
                  <Text.Primary size={13}>({totalMark})</Text.Primary>
                )}
              </Text>
            </View>
          )}
        </View>
        <View style={styles.edge}>
          <DFastImage source={slotIcon} size={ws(30)} />
          {from !== 'bdRank' && <ScoreAttr item={item} />}
        </View>
      </View>
      <Divider />
    </View>
  );
}

/** An item that nobody wears has no figure. Its attribute's name takes that place, or it would look like a gap. */
function BaseAttr({ name, value }: { name?: string; value?: number | string }) {
  return (
    <View>
      <Text.Secondary size={11} numberOfLines={1}>
        {value ? name : name && '基础属性'}
      </Text.Secondary>
      <Text size={value ? 24 : 18} numberOfLines={1} style={styles.value}>
        {value || name}
      </Text>
    </View>
  );
}

/** Where it is hidden, some room stays between the card's crest and its title. */
export function WornTip({ isShown }: { isShown: boolean }) {
  if (!isShown) return <View style={styles.noTip} />;
  return (
    <Text size={11} style={styles.tip}>
      已装备
    </Text>
  );
}

const styles = StyleSheet.create({
  tip: { textAlign: 'center', lineHeight: ws(15) },
  noTip: { height: ws(4) },
  row: { flexDirection: 'row', height: ws(84), marginTop: ws(6), marginBottom: ws(4) },
  heritage: { position: 'absolute', top: -ws(12), left: -ws(18), width: ws(36), height: ws(36) },
  figures: { flex: 1, justifyContent: 'space-between', marginLeft: ws(10) },
  value: { lineHeight: ws(30), color: '#FAEEBA' },
  edge: { alignItems: 'center', justifyContent: 'space-between' },
});
