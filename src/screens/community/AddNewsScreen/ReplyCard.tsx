import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';

function pictureOf({ media_type, media_url, user }: TimelineItem) {
  const first = media_url?.[0];
  const picture =
    media_type === MEDIA_TYPE.PICTURE
      ? first?.url
      : media_type === MEDIA_TYPE.VIDEO && first?.extra?.videoCover;
  return picture || user?.icon || defaultHeaderUrl;
}

/** The post that is reposted. */
export const ReplyCard = memo(function ReplyCard({ item }: { item: TimelineItem }) {
  return (
    <View style={styles.card}>
      {/* The picture fills its square, and the frame is overlaid on it. */}
      <Avatar
        source={{ uri: pictureOf(item) }}
        size={ws(80)}
        bgRate={1}
        headerFrameRate={1}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {`@ ${item.user?.name ?? ''}`}
        </Text>
        <Text numberOfLines={2} ellipsizeMode="tail" style={styles.content}>
          {item.showContent}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', height: ws(80), backgroundColor: '#1F1814' },
  picture: { borderRadius: 0 },
  texts: { flex: 1, marginTop: ws(12), marginHorizontal: ws(15) },
  name: { lineHeight: ws(17), color: '#D8CAAD' },
  content: { marginTop: ws(5), fontSize: ws(14), lineHeight: ws(18) },
});
