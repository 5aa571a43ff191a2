import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import { filterZaieGroups } from '@/data/encyclopedia/filters';
import { useZaieAttrConfig } from '@/data/encyclopedia/queries';

import { EncyclopediaList } from '../shared/EncyclopediaList';
import { RowBox } from '../shared/RowBox';

export function ZaieAttrTab({ searchValue }: { searchValue?: string }) {
  const query = useZaieAttrConfig();
  const groups = useMemo(
    () => filterZaieGroups(query.data ?? [], searchValue),
    [query.data, searchValue],
  );
  return (
    <EncyclopediaList
      query={query}
      data={groups}
      keyExtractor={([name], index) => `${name}-${index}`}
      renderItem={({ item: [name, records] }) => (
        <RowBox style={styles.row}>
          <Text.Success>【{name}】</Text.Success>
          {records.map(({ desc }, index) => (
            <FormatText key={index} content={desc} />
          ))}
        </RowBox>
      )}
    />
  );
}

const styles = StyleSheet.create({ row: { gap: ws(4) } });
