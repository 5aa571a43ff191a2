import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { activeUntilMarker } from '@/components/EquipmentDetail/attrLines';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { ListItem } from '@/components/EquipmentDetail/ListItem';
import { Text } from '@/components/Text';
import type { SuitConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';
import { filterSuitsByBonus } from '@/data/encyclopedia/filters';
import { useSuitEquipmentConfig } from '@/data/encyclopedia/queries';

import { EncyclopediaList } from '../shared/EncyclopediaList';
import { RowBox } from '../shared/RowBox';
import { useDetail } from '../shared/useDetail';
import { SuitDetailModal } from './SuitDetailModal';

export function SuitAttrTab({ searchValue }: { searchValue?: string }) {
  const query = useSuitEquipmentConfig();
  const detail = useDetail<SuitConfigItem>();
  const suits = useMemo(
    () => filterSuitsByBonus(query.data ?? [], searchValue),
    [query.data, searchValue],
  );
  return (
    <>
      <EncyclopediaList
        query={query}
        data={suits}
        keyExtractor={({ name }, index) => `${name}-${index}`}
        renderItem={({ item }) => (
          <RowBox onPress={() => detail.open(item)} style={styles.row}>
            <Text.Success numberOfLines={1}>【{item.name}】</Text.Success>
            {activeUntilMarker(item.attrs).map(({ text }, index) => (
              <ListItem key={index} type="green" isActive>
                <FormatText content={text} />
              </ListItem>
            ))}
          </RowBox>
        )}
      />
      <SuitDetailModal isOpen={detail.isOpen} onClose={detail.close} suit={detail.item} />
    </>
  );
}

const styles = StyleSheet.create({ row: { gap: ws(4) } });
