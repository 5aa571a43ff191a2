import type { ReactElement } from 'react';
import { Keyboard } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { List } from '@/components/list/List';
import { ListFailed } from '@/components/list/ListFailed';
import { FeedFooter } from '@/components/post/FeedFooter';
import { Empty } from '@/components/status/Empty';
import { Loading } from '@/components/status/Loading';
import { Tabs } from '@/components/TabView/Tabs';
import { loadNextPage } from '@/core/queries';
import type { SearchResults } from '@/data/search/queries';

interface ResultListProps<Item> {
  results: SearchResults<Item>;
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item; index: number }) => ReactElement;
  renderDivider?: () => ReactElement;
  header?: ReactElement;
  /** Standalone, not as a page of tabs. */
  isPlain?: boolean;
  backgroundColor?: string;
}

const renderAngle = () => <Divider type="angle" />;
const LoadingIcon = () => <Loading />;

/** What a search has found, page by page. */
export function ResultList<Item>({
  results,
  renderItem,
  renderDivider = renderAngle,
  header,
  isPlain,
  backgroundColor,
  ...rows
}: ResultListProps<Item>) {
  const { items } = results;
  const ListComponent = isPlain ? List : Tabs.FlatList;
  return (
    <ListComponent
      {...rows}
      data={items}
      renderItem={renderItem}
      style={{ backgroundColor }}
      keyboardShouldPersistTaps="handled"
      onTouchStart={Keyboard.dismiss}
      ItemSeparatorComponent={renderDivider}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <NoResults results={results} loadingText={isPlain ? '加载中...' : '数据装载中'} />
      }
      ListFooterComponent={
        items.length ? <FeedFooter feed={{ ...results, posts: items }} /> : undefined
      }
      onEndReachedThreshold={0.5}
      onEndReached={() => loadNextPage(results)}
    />
  );
}

interface NoResultsProps {
  results: SearchResults<unknown>;
  loadingText: string;
}

function NoResults({ results, loadingText }: NoResultsProps) {
  const { isPending, isFetching, isError, refetch } = results;
  if (isPending || isFetching) return <Empty Icon={LoadingIcon} description={loadingText} />;
  if (isError) return <ListFailed onRetry={refetch} />;
  return <Empty description="换个关键词试试？未找到相关内容" />;
}
