import { StyleSheet, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { Popover } from '@/components/overlay/Popover';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import type { CardItem } from '../slots';
import { attrDetailList, equipmentPicture } from '../tables';
import { DescItem } from './blocks';

/** The button that opens the parts of an item's base attribute and score. */
export function ScoreAttr({ item }: { item: CardItem }) {
  if (typeof item.totalAttrValue !== 'number') return null;
  // Only set items have sockets for normal gems.
  const attrRows = attrDetailList.attr.filter(
    ({ key }) => key !== 'normalAddValue' || item.type === 'sub',
  );
  return (
    <Popover
      placement="bottom right"
      crossOffset={20}
      accessibilityLabel="评分详情"
      style={styles.panel}
      trigger={({ open }) => (
        <Touchable accessibilityLabel="查看评分详情" hitSlop={ws(10)} onPress={open}>
          <DFastImage source={equipmentPicture('icon/gui_btn_common_tipschakan')} size={ws(24)} />
        </Touchable>
      )}
    >
      <PatternBox patternSize={ws(26)} boxStyle={styles.box}>
        <DescItem label={item.baseAttrName}>
          {attrRows.map(({ key, ...row }) => (
            <Row key={key} {...row} value={item[key] || '-'} />
          ))}
        </DescItem>
        <DescItem label="评分">
          {attrDetailList.score.map(({ key, ...row }) => (
            <Row key={key} {...row} value={item[key]} />
          ))}
        </DescItem>
      </PatternBox>
    </Popover>
  );
}

function Row({ label, value, color }: { label: string; value?: number | string; color?: string }) {
  const tone = color ? { color } : undefined;
  return (
    <View style={styles.row}>
      <Text.Secondary size={11} style={tone}>
        {label}
      </Text.Secondary>
      <Text size={11} style={tone}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: ws(220) },
  box: { gap: ws(8), padding: ws(14), borderWidth: ws(0.7), borderColor: '#927C55' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
