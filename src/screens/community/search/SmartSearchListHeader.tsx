import type { SocialUser, TopicInfo } from '@/core/records/social';

import { SearchCard, SearchHeading } from './SearchCard';
import { TopicItem } from './TopicItem';
import { UserResult } from './UserResult';

interface SmartSearchListHeaderProps {
  userlist?: readonly SocialUser[];
  topicList: readonly TopicInfo[];
  /** Highlighted in red in the rows. */
  keyword: string;
  /** Shows the heading over the posts. */
  newTitleShow: boolean;
  title?: string;
  jumpToTab: (name: 'user' | 'topic') => void;
}

/** The players and topics that fit a search, above the posts. */
export function SmartSearchListHeader({
  userlist = [],
  topicList,
  keyword,
  newTitleShow,
  title = '综合动态',
  jumpToTab,
}: SmartSearchListHeaderProps) {
  return (
    <>
      {userlist.length > 0 && (
        <SearchCard title="用户" onPressLeft={() => jumpToTab('user')}>
          {userlist.map((user) => (
            <UserResult key={user.aid} user={user} keyword={keyword} />
          ))}
        </SearchCard>
      )}
      {topicList.length > 0 && (
        <SearchCard title="话题" onPressLeft={() => jumpToTab('topic')}>
          {topicList.map((topic) => (
            <TopicItem key={topic.name} data={topic} keyword={keyword} />
          ))}
        </SearchCard>
      )}
      {newTitleShow && <SearchHeading title={title} />}
    </>
  );
}
