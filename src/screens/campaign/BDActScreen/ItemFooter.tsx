import { StyleSheet, View } from 'react-native';

import { GoodIcon } from '@/components/icons/social';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { SocialAvatar } from '@/components/user/SocialAvatar';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { likePost } from '@/data/timeline/likePost';
import { useGuest } from '@/hooks/useGuest';
import { usePush } from '@/hooks/usePush';

const LIKED = '#B75228';

/** An entry's author and its like button. */
export function ItemFooter({ entry }: { entry: TimelineItem }) {
  const push = usePush();
  const { loginPressIntercept } = useGuest();
  const { user, like_count } = entry;
  const liked = !!entry.liked;
  const color = liked ? LIKED : styleConfig.text.color.$label;
  return (
    <View style={styles.footer}>
      <Touchable
        accessibilityRole="link"
        accessibilityLabel={user?.name}
        onPress={() => push('personCenterScreen', { appuid: String(user?.aid ?? '') })}
        style={styles.group}
      >
        <SocialAvatar user={user} size={ws(18)} />
        <Text.Secondary size={11} numberOfLines={1} style={styles.name}>
          {user?.name}
        </Text.Secondary>
      </Touchable>
      <Touchable
        accessibilityLabel="点赞"
        isOn={liked}
        hitSlop={ws(10)}
        onPress={() => loginPressIntercept(() => void likePost(entry))}
        style={styles.group}
      >
        <GoodIcon size={ws(16)} color={color} filled={liked} />
        <Text size={11} color={color}>
          {like_count || 0}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    height: ws(34),
    marginTop: ws(7),
    marginHorizontal: ws(8),
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopWidth: ws(0.33),
    borderTopColor: styleConfig.border.$thinColor,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  name: { width: ws(70) },
});
