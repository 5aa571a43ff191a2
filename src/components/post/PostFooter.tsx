import { StyleSheet, View } from 'react-native';

import { NewsIcon, Share2Icon } from '@/components/icons/social';
import { OperateIcon } from '@/components/OperateIcon';
import { LikeBtn } from '@/components/post/LikeBtn';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { timeAgo } from '@/core/format/time';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';

interface PostFooterProps {
  item: TimelineItem;
  showRegion: boolean;
  showCounters: boolean;
  onRepost: () => void;
  onComment: () => void;
}

const { $label, $inactive } = styleConfig.text.color;

/** A post's time and counters. */
export function PostFooter({
  item,
  showRegion,
  showCounters,
  onRepost,
  onComment,
}: PostFooterProps) {
  const region = (showRegion && item.ipInfo?.subdivisions) || '';
  return (
    <View style={styles.row}>
      <Text style={styles.time}>{`${timeAgo(item.ts || 0)}   ${region}`}</Text>
      {showCounters && (
        <View style={styles.counters}>
          <OperateIcon
            icon={<Share2Icon size={ws(16)} color={$label} />}
            count={item.reply_count || 0}
            accessibilityLabel="转发"
            onPress={onRepost}
          />
          <OperateIcon
            icon={<NewsIcon size={ws(16)} color={$label} />}
            count={item.comment_count || 0}
            accessibilityLabel="评论"
            onPress={onComment}
          />
          <LikeBtn item={item} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(22),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  time: { fontSize: ws(11), color: $inactive },
  counters: { flexDirection: 'row', gap: ws(11) },
});
