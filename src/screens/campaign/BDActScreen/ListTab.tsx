import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CareerSelect } from '@/components/build/CareerSelect';
import { PagedList } from '@/components/list/PagedList';
import { styleConfig } from '@/components/theme/styleConfig';
import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CAREER_ALL } from '@/core/enums/career';
import { CATEGORY } from '@/core/enums/content';
import { useTimelineByColumn } from '@/data/builds/queries';

import { BDActCombineItem, inPairs } from './BDActItem';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** All published entries, by career and order. */
export function ListTab() {
  const [career, setCareer] = useState(CAREER_ALL);
  const [order, setOrder] = useState(BD_SORT_TYPE.LASTEST);
  const feed = useTimelineByColumn(career, CATEGORY.NEWS, order);
  useRefreshOnFocus(feed.refetch);

  return (
    <>
      <CareerSelect
        from="bdAct"
        curCareer={career}
        updateCurCareer={setCareer}
        sortType={order}
        updateSortType={setOrder}
        arrowColor={styleConfig.text.color.$label}
      />
      <PagedList
        // Another choice starts at the top.
        key={`${career} ${order}`}
        query={feed}
        data={inPairs(feed.posts)}
        keyExtractor={(row) => row.map(({ message_id }) => message_id).join('-')}
        renderItem={({ item }) => <BDActCombineItem entries={item} />}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: styleConfig.$appPaddingX } });
