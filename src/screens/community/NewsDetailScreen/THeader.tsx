import { Divider } from '@/components/decor/Divider';
import { ListFailed } from '@/components/list/ListFailed';
import { NewsItem } from '@/components/post/NewsItem';
import { Empty } from '@/components/status/Empty';
import { Loading } from '@/components/status/Loading';
import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useBestComment } from '@/data/contest/entries';
import { removeTopicStrInTimeline } from '@/data/timeline/format';
import type { PostStatus } from '@/data/timeline/useOpenPost';

import { OfficialComment } from './OfficialComment';

interface THeaderProps {
  detail: TimelineItem | null;
  status: PostStatus;
  onRetry: () => void;
}

const line = <Divider type="solid" height={ws(6)} />;

/** The post itself, or why it isn't there. */
export function THeader({ detail, status, onRetry }: THeaderProps) {
  if (detail) return <Post detail={detail} />;
  if (status === 'failed') return <ListFailed description="获取动态详情失败" onRetry={onRetry} />;
  return <Empty Icon={BusyIcon} />;
}

const BusyIcon = () => <Loading size={ws(48)} />;

/** In full, without the counters, which are beside the reply bar. Its video plays above. */
function Post({ detail }: { detail: TimelineItem }) {
  const comment = useBestComment(detail.message_id);
  return (
    <>
      {line}
      <NewsItem
        item={removeTopicStrInTimeline(detail)}
        from="newsDetail"
        dividerShow={false}
        tailShowText={false}
        operateShow={false}
        videoCoverShow={detail.media_type !== MEDIA_TYPE.VIDEO}
        disablePress
      >
        {comment && <OfficialComment comment={comment} />}
      </NewsItem>
      {line}
    </>
  );
}
