import { NewsItem } from '@/components/post/NewsItem';
import type { TimelineItem } from '@/core/records/social';

/** A post that a search has found: its whole text, with the keyword in red. */
export function PostResult({ item, keyword }: { item: TimelineItem; keyword: string }) {
  return (
    <NewsItem
      item={item}
      keyword={keyword}
      tailShowText={false}
      dividerShow={false}
      from="search"
    />
  );
}
