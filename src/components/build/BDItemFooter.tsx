import { StyleSheet, View } from 'react-native';

import { DownloadIcon } from '@/components/icons/arrows';
import { NewsIcon, StarIcon } from '@/components/icons/social';
import { OperateIcon } from '@/components/OperateIcon';
import { LikeBtn } from '@/components/post/LikeBtn';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { favouritesOf } from '@/data/builds/content';
import { usePush } from '@/hooks/usePush';

const { $label } = styleConfig.text.color;

/** A build's counters. */
export function BDItemFooter({ item }: { item: TimelineItem }) {
  const push = usePush();
  const { message_id, config_server } = item;
  const id = String(message_id);
  return (
    <View style={styles.row}>
      <OperateIcon
        icon={<DownloadIcon size={ws(14)} color={$label} />}
        count={Number(config_server?.save_action_count) || 0}
      />
      <OperateIcon icon={<StarIcon size={ws(16)} color={$label} />} count={favouritesOf(item)} />
      <OperateIcon
        icon={<NewsIcon size={ws(16)} color={$label} />}
        count={item.comment_count || 0}
        accessibilityLabel="评论"
        onPress={() => push('bdDetailScreen', { id, showComment: true })}
      />
      <LikeBtn item={item} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: ws(11) },
});
