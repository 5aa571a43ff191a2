import { useRef } from 'react';

import { MyBDItem } from '@/components/build/MyBDItem';
import type { ListHandle } from '@/components/list/List';
import { PagedList } from '@/components/list/PagedList';
import { CATEGORY } from '@/core/enums/content';
import { BUS_SCROLL_TO_TOP } from '@/core/eventBus';
import { useBusEvent } from '@/core/useBusEvent';
import { useMySaveHistory } from '@/data/builds/saveHistory';
import { useFavoriteTimeline, useMyTimelines, useUserTimeline } from '@/data/builds/userTimelines';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { BuildList, renderDivider } from '../../BuildList';
import { FavoriteBDItem } from './FavoriteBDItem';
import { SaveBDItem } from './SaveBDItem';

export function MyFollow() {
  return <BuildList feed={useMyTimelines({ aid: null, category: CATEGORY.BD })} />;
}

export function MyBD({ aid }: { aid: string }) {
  const navigation = useRootNavigation();
  const list = useRef<ListHandle>(null);
  useBusEvent(BUS_SCROLL_TO_TOP, () => {
    if (navigation.isFocused()) list.current?.scrollToTop();
  });
  return (
    <BuildList
      ref={list}
      feed={useUserTimeline(aid, CATEGORY.BD)}
      renderCard={(item) => <MyBDItem item={item} from="bd" showName={false} />}
    />
  );
}

export function MyFavorite({ aid }: { aid: string }) {
  return (
    <BuildList
      feed={useFavoriteTimeline({ aid, category: CATEGORY.BD })}
      renderCard={(item) => <FavoriteBDItem item={item} />}
    />
  );
}

export function SaveHistory() {
  const history = useMySaveHistory();
  return (
    <PagedList
      query={history}
      data={history.rows}
      keyExtractor={({ id }) => String(id)}
      reuseRows
      renderItem={({ item }) => <SaveBDItem item={item} />}
      ItemSeparatorComponent={renderDivider}
      loadingText="加载中..."
    />
  );
}
