import { ArticleItem } from '@/components/article/ArticleItem';
import { getArticleShowType } from '@/components/article/getArticleShowType';
import type { TimelineItem } from '@/core/records/social';
import { useRootNavigation } from '@/hooks/useRootNavigation';

interface ArticleResultProps {
  item: TimelineItem;
  index: number;
  keyword: string;
}

/** An article that a search has found. */
export function ArticleResult({ item, index, keyword }: ArticleResultProps) {
  const navigation = useRootNavigation();
  return (
    <ArticleItem
      isShowTag
      item={item}
      index={index}
      keyword={keyword}
      showType={getArticleShowType(item)}
      onItemClick={() => navigation.navigate('articleDetailScreen', { id: item.message_id })}
    />
  );
}
