import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { DFastImage } from '@/components/DFastImage';
import { careerRenderImage } from '@/components/EquipmentDetail/careerRenderImage';
import type { EquipmentSlot } from '@/components/EquipmentDetail/slots';
import { EquipmentItem } from '@/components/EquipmentDetail/tiles/EquipmentItem';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useShowTip } from '@/hooks/useShowTip';

import { Effect } from './Effect';
import { Rank } from './Rank';
import { Resonance } from './Resonance';
import { ResonanceBody } from './ResonanceBody';
import { getSlots, hasTwoWeapons, isFilled, type BlockProps } from './sheet';
import { SlotDetail, useOpenSlot } from './SlotDetail';

/** The battle rating, and what the role wears around its figure. */
export function Equipment({ info, shareView }: BlockProps) {
  const { career, gender } = useContext(RoleIdContext);
  const { showTip, setShowTip } = useShowTip();
  const detail = useOpenSlot(info);

  const isDouble = hasTwoWeapons(info);
  const slots = getSlots(info, isDouble);
  const slotsOf = (type: EquipmentSlot['type']) => slots.filter((slot) => slot.type === type);
  const legendary = slotsOf('main');
  const figure = careerRenderImage[career ?? 0]?.[gender ?? '男'];

  const press = (slot: EquipmentSlot) =>
    isFilled(slot) ? detail.open(slot) : setShowTip({ index: slot.index, show: true });
  const renderTile = (slot: EquipmentSlot | false) =>
    slot && (
      <EquipmentItem
        key={slot.index}
        item={slot}
        showType={isDouble ? 'double' : 'default'}
        showTip={showTip.show && showTip.index === slot.index}
        onPress={shareView ? undefined : () => press(slot)}
      />
    );
  const renderRows = (list: EquipmentSlot[], perRow: number) =>
    splitArray(list, perRow).map((row, index) => (
      <View key={index} style={styles.row}>
        {row.map(renderTile)}
      </View>
    ));
  const badgeAndTalisman = (
    <>
      <Resonance info={info} list={legendary} shareView={shareView} />
      {slotsOf('amulet').map(renderTile)}
    </>
  );

  return (
    <>
      <Rank level={info?.avatarattr?.attStr} percent={info?.inventoryRankPercent} />
      <View style={styles.panel}>
        {!!figure && (
          <DFastImage source={{ uri: figure }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
        <View style={styles.columns}>
          <DHeading style={styles.heading}>我的装备</DHeading>
          <View style={[styles.column, isDouble && styles.raised]}>
            {isDouble && badgeAndTalisman}
            {renderRows(slotsOf('sub'), isDouble ? 2 : 1)}
          </View>
          <View style={styles.column}>
            {!isDouble && <View style={[styles.row, styles.firstRow]}>{badgeAndTalisman}</View>}
            {renderRows(legendary, 2)}
          </View>
          {isDouble && <Effect info={info} shareView={shareView} />}
        </View>
      </View>
      {shareView ? (
        <ResonanceBody info={info} list={legendary} style={styles.resonance} />
      ) : (
        <SlotDetail info={info} slot={detail.slot} onClose={detail.close} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingTop: ws(30),
    paddingBottom: ws(20),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  columns: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  heading: { position: 'absolute', top: 0, left: 0, lineHeight: ws(18) },
  column: { alignItems: 'flex-start', gap: ws(4) },
  raised: { marginBottom: ws(3) },
  row: { flexDirection: 'row', gap: ws(4) },
  firstRow: { marginTop: ws(4) },
  resonance: { minHeight: ws(164), marginTop: ws(10), marginHorizontal: styleConfig.$appPaddingX },
});
