import { Divider } from '@/components/Divider';
import { NewsItem } from '@/components/post/NewsItem';
import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';

const HEIGHT = ws(6);

/** The post itself, whole. Its video plays above it. */
export function THeader({ detail }: { detail: TimelineItem }) {
  return (
    <>
      <Divider type="solid" height={HEIGHT} />
      <NewsItem
        item={{ ...detail, cacheKey: [] }}
        from="newsDetail"
        dividerShow={false}
        tailShowText={false}
        operateShow={false}
        videoCoverShow={detail.media_type !== MEDIA_TYPE.VIDEO}
        disablePress
      />
      <Divider type="solid" height={HEIGHT} />
    </>
  );
}
