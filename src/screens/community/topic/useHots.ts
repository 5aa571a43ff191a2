import { useQuery } from '@tanstack/react-query';

import { CATEGORY } from '@/core/enums/content';
import { getHotTopic } from '@/data/social/commands';

/** The topics that players talk about most. */
export function useHots() {
  const { data, ...query } = useQuery({
    queryKey: ['HotTopicList'],
    queryFn: () => getHotTopic({ category: CATEGORY.NEWS }),
  });
  return { ...query, topicList: data?.topic_infos ?? [] };
}
