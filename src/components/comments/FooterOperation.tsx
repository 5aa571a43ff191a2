import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FooterBtn } from '@/components/comments/FooterBtn';
import { GoodIcon, NewsIcon, Share2Icon } from '@/components/icons/social';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { counterOf } from '@/data/timeline/format';
import { likePost } from '@/data/timeline/likePost';
import { useGuest } from '@/hooks/useGuest';

interface FooterOperationProps {
  /** What the screen shows; none while it loads. */
  detail: TimelineItem | null;
  onPressShare?: (detail: TimelineItem | null) => void;
  onPressComment?: () => void;
  showShare?: boolean;
  /** A button before the others. */
  first?: ReactNode;
}

export const MUTED_GOLD = '#b79c75';
const { $red } = styleConfig.text.color;
const size = ws(22);

/** Forwards, comments and likes of what the screen shows, each with its button. */
export function FooterOperation({
  detail,
  onPressShare,
  onPressComment,
  showShare = true,
  first,
}: FooterOperationProps) {
  const { loginPressIntercept } = useGuest();
  const liked = !!detail?.liked;
  const likeColor = liked ? $red : MUTED_GOLD;
  return (
    <View style={styles.row}>
      {first}
      {showShare && (
        <FooterBtn
          accessibilityLabel="转发"
          icon={<Share2Icon size={size} color={MUTED_GOLD} />}
          count={counterOf(detail, 'reply_count')}
          onPress={() => onPressShare?.(detail)}
        />
      )}
      <FooterBtn
        accessibilityLabel="评论"
        icon={<NewsIcon size={size} color={MUTED_GOLD} />}
        count={counterOf(detail, 'comment_count')}
        onPress={onPressComment}
      />
      <FooterBtn
        accessibilityLabel="点赞"
        selected={liked}
        icon={<GoodIcon size={size} color={likeColor} filled={liked} />}
        count={counterOf(detail, 'like_count')}
        textColor={likeColor}
        onPress={() => loginPressIntercept(() => detail && void likePost(detail))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginLeft: ws(16), gap: ws(16) },
});
