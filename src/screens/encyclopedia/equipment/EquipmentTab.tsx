import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { ListItem } from '@/components/EquipmentDetail/ListItem';
import { URLS } from '@/components/EquipmentDetail/quality';
import type { CardItem } from '@/components/EquipmentDetail/slots';
import { typeIconList } from '@/components/EquipmentDetail/tables';
import { Text } from '@/components/Text';
import { InventoryColor } from '@/core/enums/equipment';
import type { EquipmentConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';
import { ALL, filterEquipments, type EquipmentFilter } from '@/data/encyclopedia/filters';
import { useEquipmentConfig } from '@/data/encyclopedia/queries';

import { EncyclopediaList } from '../shared/EncyclopediaList';
import { EquipmentDetailModal } from '../shared/EquipmentDetailModal';
import { FramedIcon } from '../shared/FramedIcon';
import { RowBox } from '../shared/RowBox';
import { useDetail } from '../shared/useDetail';
import { EquipmentSelect } from './EquipmentSelect';

const toCard = (item: EquipmentConfigItem): CardItem => ({
  type: 'main',
  // Any id but 0, which the card takes for an empty slot.
  inventoryId: 2100,
  inventoryName: item.name,
  inventoryIcon: item.icon,
  inventoryColor: item.color,
  inventoryCareer: item.career,
  inventoryDesc: item.desc,
  baseAttrName: item.baseAttrName,
  legendAttr: item.attrs ?? [],
});

export function EquipmentTab({ searchValue }: { searchValue?: string }) {
  const query = useEquipmentConfig();
  const [filter, setFilter] = useState<EquipmentFilter>({ career: ALL, pos: ALL });
  const detail = useDetail<CardItem>();
  const items = useMemo(
    () => filterEquipments(query.data ?? [], filter, searchValue),
    [query.data, filter, searchValue],
  );
  return (
    <>
      <EquipmentSelect value={filter} onChange={setFilter} />
      <EncyclopediaList
        // Another filter starts at the top.
        key={`${filter.career}/${filter.pos}`}
        query={query}
        data={items}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        renderItem={({ item }) => (
          <EquipmentRowItem item={item} onPress={() => detail.open(toCard(item))} />
        )}
      />
      <EquipmentDetailModal isOpen={detail.isOpen} onClose={detail.close} item={detail.item} />
    </>
  );
}

function EquipmentRowItem({ item, onPress }: { item: EquipmentConfigItem; onPress: () => void }) {
  const slotIcon = typeIconList[item.pos];
  return (
    <RowBox onPress={onPress} style={styles.row}>
      <FramedIcon
        icon={item.icon}
        frame={URLS[InventoryColor.ORANGE].borderBg}
        frameOpacity={0.8}
        width={ws(40)}
        height={ws(76)}
      />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text.Primary numberOfLines={1} style={styles.name}>
            {item.name}
          </Text.Primary>
          {!!slotIcon && <DFastImage source={slotIcon} size={ws(20)} />}
        </View>
        <Text size={13}>传奇属性</Text>
        {item.attrs?.map((attr, index) => (
          <ListItem key={index} isActive>
            <FormatText content={attr} />
          </ListItem>
        ))}
      </View>
    </RowBox>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(12) },
  texts: { flex: 1, alignSelf: 'stretch', gap: ws(2) },
  head: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  name: { flex: 1 },
});
