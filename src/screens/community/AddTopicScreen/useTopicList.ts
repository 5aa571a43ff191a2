import { useEffect, useState } from 'react';

import { listOf } from '@/core/listOf';
import { loadNextPage } from '@/core/queries';
import type { TopicInfo } from '@/core/records/social';
import { useHotChoices, useTopicSearch } from '@/data/topics/queries';

const QUIET_MS = 500;
/** Heat of a topic that nobody has used yet. */
const NEW_TOPIC_HEAT = -1;

type SearchPages = NonNullable<ReturnType<typeof useTopicSearch>['data']>['pages'];

/** What was found, after the text itself unless it is the name of one of them. */
function withNewTopic(name: string, pages: SearchPages = []): TopicInfo[] {
  const found = pages.flatMap((page) => listOf(page?.topic_infos));
  if (found.some((topic) => topic.name === name)) return found;
  return [{ name, total_hot_count: NEW_TOPIC_HEAT }, ...found];
}

/** The topics to choose from: the hot ones, or those that fit what is typed. */
export function useTopicList() {
  const [text, setText] = useState('');
  const [lastText, setLastText] = useState('');
  const [searched, setSearched] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSearched(text), QUIET_MS);
    return () => clearTimeout(timer);
  }, [text]);

  const hot = useHotChoices(searched === '');
  const search = useTopicSearch(searched);
  const isHot = text === '' && searched === '';
  // A field just emptied keeps its list until the hot topics take over.
  const topics = isHot ? hot.topicList : withNewTopic(text || lastText, search.data?.pages);
  const { isPending, isFetching, isError, isRefetching, refetch } = isHot ? hot : search;
  // Only a reply for the current text means that the list has ended.
  const isWhole = isHot || (text === searched && search.isSuccess && !search.hasNextPage);

  return {
    text,
    setText(changed: string) {
      setText(changed);
      if (changed) setLastText(changed);
    },
    topics,
    /** The list's status, for its footer. */
    feed: {
      ...search,
      posts: topics,
      isPending,
      isFetching,
      isError,
      refetch,
      hasNextPage: !isWhole,
    },
    isRefreshing: isRefetching,
    loadMore: () => loadNextPage(search),
  };
}
