import { StyleSheet, View } from 'react-native';

import { BadPost } from '@/components/post/BadPost';
import { MediaWidget } from '@/components/post/MediaWidget';
import { TopicBox } from '@/components/post/TopicBox';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { removeTopicStrInTimeline } from '@/data/timeline/format';
import { usePush } from '@/hooks/usePush';

/** The post that a repost quotes. */
export function RepostItem({ item }: { item: TimelineItem }) {
  const push = usePush();
  const { message_id, showContent, topics, media_type, user } = removeTopicStrInTimeline(item);
  if (!message_id) return <BadPost />;
  return (
    <Touchable
      role="article"
      onPress={() => push('newsDetailScreen', { id: message_id })}
      style={styles.quote}
    >
      <Text numberOfLines={1} ellipsizeMode="tail" style={styles.text}>
        <Text style={styles.author}>{`@${user?.name ?? ''}：`}</Text>
        {showContent}
      </Text>
      {media_type !== MEDIA_TYPE.WORD && (
        <View style={styles.media}>
          <MediaWidget item={item} />
        </View>
      )}
      <TopicBox topics={topics} style={styles.topics} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  quote: {
    paddingVertical: ws(10),
    paddingHorizontal: styleConfig.$appPaddingX,
    marginBottom: ws(10),
    backgroundColor: styleConfig.background.$dark,
  },
  text: { lineHeight: ws(18) },
  author: { color: styleConfig.tabBar.$defaultColor },
  media: { marginTop: ws(8) },
  topics: { marginTop: ws(10) },
});
