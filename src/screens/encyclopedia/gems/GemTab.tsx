import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CardItem } from '@/components/EquipmentDetail/slots';
import { PickerLabel } from '@/components/form/PickerLabel';
import { Text } from '@/components/Text';
import type { GemConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { ALL, filterGems } from '@/data/encyclopedia/filters';
import { FIVE_STAR_CLASS, starCountOf } from '@/data/encyclopedia/gemStars';
import { useGemConfig } from '@/data/encyclopedia/queries';

import { FilterBar } from '../shared/bars';
import { EncyclopediaList } from '../shared/EncyclopediaList';
import { EquipmentDetailModal } from '../shared/EquipmentDetailModal';
import { ROW_GAP } from '../shared/RowBox';
import { useDetail } from '../shared/useDetail';
import { GemItem } from './GemItem';

const gemLevelList = [
  { id: ALL, text: '全部星级' },
  { id: FIVE_STAR_CLASS, text: '5星' },
  { id: 2, text: '2星' },
  { id: 1, text: '1星' },
];

const toCard = (gem: GemConfigItem): CardItem => ({
  type: 'main',
  legendGem: {
    legendGemId: gem.id,
    legendGemName: gem.name,
    legendGemIcon: gem.icon,
    legendGemDesc: gem.desc,
    legendGemAttr: gem.attrs ?? [],
    legendGemStarLimit: starCountOf(gem),
    legendGemStarLv: starCountOf(gem),
  },
});

interface GemTabProps {
  searchValue?: string;
  hideSearch?: boolean;
}

export function GemTab({ searchValue, hideSearch }: GemTabProps) {
  const query = useGemConfig();
  const [starClass, setStarClass] = useState(ALL);
  const detail = useDetail<CardItem>();
  const rows = useMemo(
    () => splitArray(filterGems(query.data ?? [], starClass, searchValue), 3),
    [query.data, starClass, searchValue],
  );
  return (
    <>
      <FilterBar searches="gem" hideSearch={hideSearch}>
        <PickerLabel
          title="选择星级"
          options={gemLevelList}
          valueKey="id"
          value={starClass}
          onChange={setStarClass}
          labelOf={({ text }) => text}
          renderItem={({ text }) => (
            <Text.Black size={16} style={styles.option}>
              {text}
            </Text.Black>
          )}
        />
      </FilterBar>
      <EncyclopediaList
        // Another filter starts at the top.
        key={starClass}
        query={query}
        data={rows}
        keyExtractor={([first], index) => `${first && first.id}-${index}`}
        renderItem={({ item: gems }) => (
          <View style={styles.row}>
            {gems.map((gem, column) => (
              <View key={column} style={styles.cell}>
                {gem && <GemItem item={gem} onPress={() => detail.open(toCard(gem))} />}
              </View>
            ))}
          </View>
        )}
      />
      <EquipmentDetailModal
        type="gem"
        isOpen={detail.isOpen}
        onClose={detail.close}
        item={detail.item}
      />
    </>
  );
}

const styles = StyleSheet.create({
  option: { flex: 1, textAlign: 'center' },
  row: { flexDirection: 'row', gap: ws(8), paddingTop: ROW_GAP },
  cell: { flex: 1 },
});
