import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { typeIconList } from '@/components/EquipmentDetail/tables';
import { Title } from '@/components/EquipmentDetail/Title';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { listOf } from '@/core/listOf';
import type { SuitConfigItem, SuitPieceConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';

import { FramedIcon, SUIT_FRAME } from '../shared/FramedIcon';
import { RowBox } from '../shared/RowBox';

const CELLS = 8;

interface SuitRowItemProps {
  item: SuitConfigItem;
  onPress: (piece: SuitPieceConfigItem) => void;
}

export function SuitRowItem({ item, onPress }: SuitRowItemProps) {
  const pieces = listOf(item.invsList);
  return (
    <RowBox style={styles.box}>
      <Title title={item.name} style={styles.title} />
      <View style={styles.grid}>
        {Array.from({ length: CELLS }, (_, index) => (
          <View key={index} style={styles.cell}>
            {pieces[index] && (
              <SuitColItem item={pieces[index]} onPress={() => onPress(pieces[index])} />
            )}
          </View>
        ))}
      </View>
    </RowBox>
  );
}

function SuitColItem({ item, onPress }: { item: SuitPieceConfigItem; onPress: () => void }) {
  const slotIcon = typeIconList[item.pos];
  return (
    <>
      <Touchable aria-label={item.name} onPress={onPress}>
        <FramedIcon {...SUIT_FRAME} icon={item.icon} width={ws(46)} />
      </Touchable>
      <Text.Success size={12} numberOfLines={2} style={styles.name}>
        {item.name}
      </Text.Success>
      {!!slotIcon && <DFastImage source={slotIcon} size={ws(18)} />}
    </>
  );
}

const LINE = ws(0.5);
const LINE_COLOR = '#3D352B';

const styles = StyleSheet.create({
  box: { paddingBottom: ws(16) },
  title: { marginTop: 0 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderTopWidth: LINE,
    borderLeftWidth: LINE,
    borderColor: LINE_COLOR,
  },
  cell: {
    width: '50%',
    height: ws(57),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    paddingHorizontal: ws(5),
    borderRightWidth: LINE,
    borderBottomWidth: LINE,
    borderColor: LINE_COLOR,
  },
  name: { flex: 1 },
});
