import { GoodIcon } from '@/components/icons/social';
import { OperateIcon } from '@/components/OperateIcon';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { likePost } from '@/data/timeline/likePost';
import { useGuest } from '@/hooks/useGuest';

const { $red, $label } = styleConfig.text.color;

/** The like counter of a post or a build. */
export function LikeBtn({ item }: { item: TimelineItem }) {
  const { loginPressIntercept } = useGuest();
  const liked = !!item.liked;
  return (
    <OperateIcon
      icon={<GoodIcon size={ws(16)} color={liked ? $red : $label} filled={liked} />}
      count={item.like_count || 0}
      active={liked}
      accessibilityLabel="点赞"
      onPress={() => loginPressIntercept(() => void likePost(item))}
    />
  );
}
