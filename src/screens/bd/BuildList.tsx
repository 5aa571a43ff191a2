import type { ReactElement, Ref } from 'react';

import { BDItem } from '@/components/build/BDItem';
import { BuildRow } from '@/components/build/BuildRow';
import { Divider } from '@/components/decor/Divider';
import type { ListHandle } from '@/components/list/List';
import { PagedList, type ListQuery } from '@/components/list/PagedList';
import type { TimelineItem } from '@/core/records/social';

interface BuildListProps {
  ref?: Ref<ListHandle>;
  feed: ListQuery & { posts: TimelineItem[] };
  pullsQuietly?: boolean;
  /** Default: the card with its author and its counters. */
  renderCard?: (item: TimelineItem, index: number) => ReactElement;
}

export const renderDivider = () => <Divider />;

const renderFeedCard = (item: TimelineItem) => (
  <BuildRow>
    <BDItem item={item} />
  </BuildRow>
);

/** A page that is nothing but builds. */
export function BuildList({ feed, renderCard = renderFeedCard, ...list }: BuildListProps) {
  return (
    <PagedList
      {...list}
      query={feed}
      data={feed.posts}
      keyExtractor={({ message_id }) => message_id}
      reuseRows
      renderItem={({ item, index }) => renderCard(item, index)}
      ItemSeparatorComponent={renderDivider}
      loadingText="加载中..."
    />
  );
}
