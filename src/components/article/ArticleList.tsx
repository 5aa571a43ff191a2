import { useIsFocused } from '@react-navigation/native';
import { useRef, type ReactElement } from 'react';

import { ArticleItem } from '@/components/article/ArticleItem';
import { getArticleShowType } from '@/components/article/getArticleShowType';
import { Divider } from '@/components/decor/Divider';
import type { ListHandle } from '@/components/list/List';
import { PagedList } from '@/components/list/PagedList';
import { BUS_SCROLL_TO_TOP } from '@/core/eventBus';
import type { TimelineItem } from '@/core/records/social';
import { useBusEvent } from '@/core/useBusEvent';
import { readArticle } from '@/data/articles/readArticle';
import { useArticleList } from '@/data/articles/useArticleList';
import { useLinkParse } from '@/hooks/useLinkParse';
import { usePush } from '@/hooks/usePush';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

interface ArticleListProps {
  /** The column. */
  id: string;
  header?: ReactElement;
  /** Called at a pull, to refresh what the header shows. */
  onRefresh?: () => void;
}

const renderSeparator = () => <Divider />;

/** The articles of one column, on a screen of its own or as a page of `Tabs.Container`. */
export function ArticleList({ id, header, onRefresh }: ArticleListProps) {
  const articles = useArticleList(id);
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const push = usePush();
  const linkParse = useLinkParse();

  const list = useRef<ListHandle>(null);
  const isFocused = useIsFocused();
  useBusEvent(BUS_SCROLL_TO_TOP, () => isFocused && list.current?.scrollToTop());

  const open = (article: TimelineItem) => {
    const { actLink } = readArticle(article);
    if (actLink && !isJunior) void linkParse(actLink);
    else push('articleDetailScreen', { id: article.message_id });
  };

  return (
    <PagedList
      ref={list}
      query={articles}
      data={articles.list}
      keyExtractor={({ message_id }) => message_id}
      getItemType={getArticleShowType}
      reuseRows
      renderItem={({ item, index }) => (
        <ArticleItem
          isShowTag
          item={item}
          index={index}
          showType={getArticleShowType(item)}
          onItemClick={() => open(item)}
        />
      )}
      ListHeaderComponent={header}
      ItemSeparatorComponent={renderSeparator}
      emptyText="暂无更多数据"
      onRefresh={onRefresh}
    />
  );
}
