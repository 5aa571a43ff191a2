import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PagedList } from '@/components/list/PagedList';
import { NewsItem } from '@/components/post/NewsItem';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { useUserTimeline } from '@/data/builds/userTimelines';

interface UserTimelineProps {
  appuid: string;
  category: CATEGORY;
  renderRow: (item: TimelineItem) => ReactElement;
}

export const RowDivider = () => <Divider style={styles.divider} />;

/** What one player has published in a category. */
export function UserTimeline({ appuid, category, renderRow }: UserTimelineProps) {
  const feed = useUserTimeline(appuid, category);
  return (
    <PagedList
      query={feed}
      data={feed.posts}
      canPull={false}
      keyExtractor={({ message_id }) => message_id}
      reuseRows
      renderItem={({ item }) => renderRow(item)}
      ItemSeparatorComponent={RowDivider}
    />
  );
}

const renderPost = (item: TimelineItem) => (
  <NewsItem item={item} from="myPublic" dividerShow={false} />
);

export const NewsTab = ({ appuid }: { appuid: string }) => (
  <UserTimeline appuid={appuid} category={CATEGORY.NEWS} renderRow={renderPost} />
);

const styles = StyleSheet.create({ divider: { marginHorizontal: styleConfig.$appPaddingX } });
