import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { activeUntilMarker } from '@/components/EquipmentDetail/attrLines';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { listOf } from '@/core/listOf';
import type { SuitConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';

import { FramedIcon, SUIT_FRAME } from '../shared/FramedIcon';

interface SuitDetailModalProps {
  isOpen: boolean;
  onClose: () => void;
  suit?: SuitConfigItem;
}

/** All pieces of a set, and its bonuses. */
export function SuitDetailModal({ suit, ...modal }: SuitDetailModalProps) {
  const maxHeight = useWindowDimensions().height * 0.8;
  return (
    <DarkModal {...modal} backdropOpacity={0.6}>
      <PatternBox boxStyle={[styles.box, { maxHeight }]}>
        <Text.Success accessibilityRole="header" style={styles.title}>
          【{suit?.name}】
        </Text.Success>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {listOf(suit?.invsList).map((piece, index) => (
            <View key={index} style={styles.piece}>
              <FramedIcon {...SUIT_FRAME} icon={piece.icon} width={ws(40)} />
              <Text.Main size={13} style={styles.name}>
                {piece.name}
              </Text.Main>
              <Text.Secondary size={13}>{piece.baseAttrName}</Text.Secondary>
            </View>
          ))}
          <Text size={11} style={styles.label}>
            套装属性
          </Text>
          {activeUntilMarker(suit?.attrs).map(({ text }, index) => (
            <FormatText key={index} content={text} defaultColor={styleConfig.text.color.$dark} />
          ))}
        </ScrollView>
      </PatternBox>
    </DarkModal>
  );
}

const styles = StyleSheet.create({
  box: { width: ws(217), minHeight: ws(345), paddingVertical: ws(14), paddingHorizontal: ws(14) },
  title: { marginBottom: ws(8), textAlign: 'center' },
  content: { gap: ws(4) },
  piece: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    paddingBottom: ws(4),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: styleConfig.border.$darkColor,
  },
  name: { flex: 1 },
  label: { marginTop: ws(6), color: '#B38C59' },
});
