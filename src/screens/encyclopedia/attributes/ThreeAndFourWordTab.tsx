import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { ListItem } from '@/components/EquipmentDetail/ListItem';
import type { ListQuery } from '@/components/list/PagedList';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { ThreeAndFourConfigItem } from '@/core/records/encyclopedia';
import { ws } from '@/core/scale';
import { filterWords, type AttrWord } from '@/data/encyclopedia/filters';
import { useMagicAttrConfig, useThreeAndFourConfig } from '@/data/encyclopedia/queries';

import { EncyclopediaList } from '../shared/EncyclopediaList';
import { RowBox } from '../shared/RowBox';

const isSkillWord = (word: AttrWord): word is ThreeAndFourConfigItem => !!word.skillId;

export function ThreeAndFourWordTab({ searchValue }: { searchValue?: string }) {
  const words = useThreeAndFourConfig();
  const magic = useMagicAttrConfig();
  const rows = useMemo(
    () => filterWords(words.data, magic.data ?? [], searchValue),
    [words.data, magic.data, searchValue],
  );
  const isHalfMissing = words.isLoadingError || magic.isLoadingError;
  const query: ListQuery = {
    isPending: words.isPending || magic.isPending,
    isFetching: words.isFetching || magic.isFetching,
    isError: words.isError || magic.isError,
    refetch: () => {
      // A pull is for the skill words; the magic attributes load again only after a failure.
      if (magic.isError) void magic.refetch();
      return words.refetch();
    },
  };
  return (
    <EncyclopediaList
      query={query}
      data={rows}
      {...(isHalfMissing && { endText: '部分内容加载失败，下拉重试' })}
      keyExtractor={(word, index) => (isSkillWord(word) ? `${word.id}-${index}` : `${index}`)}
      getItemType={(word) => (isSkillWord(word) ? 'skill' : 'magic')}
      renderItem={({ item }) =>
        isSkillWord(item) ? <SkillWordRow item={item} /> : <MagicAttrRowItem item={item} />
      }
    />
  );
}

function SkillWordRow({ item }: { item: ThreeAndFourConfigItem }) {
  return (
    <RowBox style={styles.row}>
      <View style={styles.icon}>
        <DFastImage source={{ uri: item.icon }} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.texts}>
        <Text color="#B38C59">{item.name}</Text>
        <FormatText content={item.desc} />
      </View>
    </RowBox>
  );
}

function MagicAttrRowItem({ item }: { item: AttrWord }) {
  return (
    <RowBox>
      <ListItem type="purple" isActive iconStyle={styles.indicator}>
        <FormatText content={item.desc} defaultColor={styleConfig.color.$purple} />
      </ListItem>
    </RowBox>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(12) },
  icon: {
    width: ws(46),
    height: ws(46),
    borderRadius: ws(23),
    borderWidth: ws(1),
    borderColor: styleConfig.text.color.$inactive,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: ws(2) },
  indicator: { top: ws(2), width: ws(14), height: ws(14) },
});
