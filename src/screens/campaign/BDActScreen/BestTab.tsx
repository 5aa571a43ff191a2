import dayjs from 'dayjs';
import { ScrollView, StyleSheet, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { DFastImage } from '@/components/DFastImage';
import { ListFailed } from '@/components/list/ListFailed';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { BestItemType } from '@/core/enums/contest';
import { listOf } from '@/core/listOf';
import { ws } from '@/core/scale';
import { useContest } from '@/data/contest/contest';
import { refreshEntries, useBestItems } from '@/data/contest/entries';

import { BDActCombineItem, inPairs } from './BDActItem';
import { useRefreshOnFocus } from './useRefreshOnFocus';

const SECTIONS = [
  { type: BestItemType.jingxuan, title: '官方精选', picture: 'bdAct/title-jingxuan' },
  { type: BestItemType.renqi, title: '人气作品', picture: 'bdAct/title-renqi' },
] as const;

/** The organisers' picks and the most popular entries, once they are announced. */
export function BestTab() {
  const { data: best, isPending, refetch } = useBestItems();
  useRefreshOnFocus(refreshEntries);

  if (isPending) return null;
  if (!best) return <ListFailed onRetry={refetch} />;
  if (!best.length) return <ResultsComing />;
  const idsOf = (type: BestItemType) =>
    best.filter((item) => item.type === type).map(({ _id }) => _id);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
      {SECTIONS.map(({ type, title, picture }) => (
        <View key={type}>
          <DFastImage
            accessibilityLabel={title}
            source={campaignImages[picture].source}
            resizeMode="contain"
            style={styles.title}
          />
          {inPairs(idsOf(type)).map((row) => (
            <BDActCombineItem
              key={row.join('-')}
              entries={row}
              isBest={type === BestItemType.jingxuan}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

function ResultsComing() {
  const lastStep = listOf(useContest().data?.intro?.stepConfig).at(-1);
  const day = dayjs(lastStep?.time ?? null);
  return (
    <View style={styles.notice}>
      <DFastImage source={campaignImages['bdAct/coming'].source} size={ws(56)} />
      <Text>大赛结果正在赶来的路上</Text>
      <Text.Secondary size={12}>
        {day.isValid() ? day.format('MM月DD日公布结果') : '公布结果日期待定'}
      </Text.Secondary>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { paddingHorizontal: styleConfig.$appPaddingX, paddingBottom: ws(24) },
  title: { width: '100%', height: ws(30), marginTop: ws(18) },
  notice: { alignItems: 'center', gap: ws(8), marginTop: ws(120) },
});
