import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { GoodIcon, NewsIcon } from '@/components/icons/social';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { timeAgo } from '@/core/format/time';
import { safeJSONParse } from '@/core/json';
import type { CommentRecord, IpInfo } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useGuest } from '@/hooks/useGuest';

export interface CommentFooterProps {
  item: CommentRecord;
  /** The reply names the comment's author. */
  toUser?: boolean;
  hideReplyIcon?: boolean;
}

interface BaseCommentFooterProps extends CommentFooterProps {
  onPressLike: (item: CommentRecord) => void;
  onPressReply?: (item: CommentRecord, toUser?: boolean) => void;
  /** JSON text of where the comment was written. */
  location?: string;
  timeStamp: number;
  style?: StyleProp<ViewStyle>;
}

const { $label, $red } = styleConfig.text.color;

function regionOf(location?: string) {
  const subdivisions = location ? safeJSONParse<IpInfo | null>(location)?.subdivisions : '';
  return subdivisions ? `发布于${subdivisions}` : '';
}

/** The last line of a comment: when and where, reply, like. */
export function BaseCommentFooter({
  item,
  toUser,
  hideReplyIcon,
  onPressLike,
  onPressReply,
  location,
  timeStamp,
  style,
}: BaseCommentFooterProps) {
  const { loginPressIntercept } = useGuest();
  const likeColor = item.liked ? $red : $label;
  return (
    <View style={[styles.row, style]}>
      <Text numberOfLines={1} style={styles.when}>
        {timeAgo(timeStamp)} {regionOf(location)}
      </Text>
      {!hideReplyIcon && (
        <Touchable
          aria-label="回复"
          hitSlop={12}
          onPress={() => loginPressIntercept(() => onPressReply?.(item, toUser))}
        >
          <NewsIcon size={ws(17)} color={$label} />
        </Touchable>
      )}
      <Touchable
        aria-label="点赞"
        isOn={!!item.liked}
        hitSlop={12}
        onPress={() => loginPressIntercept(() => onPressLike(item))}
        style={styles.like}
      >
        <GoodIcon size={ws(17)} color={likeColor} filled={item.liked} />
        <Text style={[styles.count, { color: likeColor }]}>{item.like_count ?? 0}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: ws(8), gap: ws(18) },
  when: { flex: 1, color: styleConfig.text.color.$inactive, fontSize: styleConfig.text.size.$xs },
  like: { flexDirection: 'row', alignItems: 'center', gap: ws(5) },
  // Two digits' room keeps the icons of the rows under one another.
  count: { minWidth: ws(15), fontSize: ws(12) },
});
