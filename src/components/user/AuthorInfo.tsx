import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Lv } from '@/components/role/Lv';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { FOLLOW_STATUS, LikeButton } from '@/components/user/LikeButton';
import { defaultHeaderUrl } from '@/core/defaults';
import { safeJSONParse } from '@/core/json';
import type { SocialUserExtra } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { isIos } from '@/platform/platformName';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

interface AuthorInfoProps {
  authorName?: string;
  authorId: string | number;
  avatar?: string;
  /** What the author's client added to the post, as JSON. */
  extra?: string;
  userConfigServer?: Record<string, string>;
  showLike?: boolean;
  isLikedInitial?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Who wrote a post or a comment. */
export function AuthorInfo({
  authorName,
  authorId,
  avatar,
  extra,
  userConfigServer,
  showLike,
  isLikedInitial,
  style,
}: AuthorInfoProps) {
  const navigation = useRootNavigation();
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const author: SocialUserExtra = extra ? safeJSONParse(extra) : {};
  const frame = author?.headPhotoFrame?.itempic;

  return (
    <View style={[styles.row, style]}>
      <Avatar
        size={ws(46)}
        source={{ uri: avatar || defaultHeaderUrl }}
        userConfigServer={userConfigServer}
        name={authorName}
        onPress={() => {
          if (!isJunior) navigation.navigate('personCenterScreen', { appuid: String(authorId) });
        }}
        {...(frame ? { headerFrame: { uri: frame } } : undefined)}
      />
      <View style={[styles.lines, showLike && styles.besideLike]}>
        <Text numberOfLines={1} style={styles.name}>
          {authorName || '用户昵称'}
        </Text>
        {Number(author?.roleLevel) > 0 && (
          <Lv
            lv={author.roleLevel!}
            godLv={author.roleGodLevel ?? 0}
            textSize="xs"
            lvStyle={styles.level}
          />
        )}
      </View>
      {showLike && (
        <LikeButton
          target={String(authorId)}
          relationStatus={isLikedInitial ? FOLLOW_STATUS.FOLLOWED_HIM : FOLLOW_STATUS.NO_RELATION}
          style={styles.like}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: ws(4) },
  lines: {
    flexShrink: 1,
    justifyContent: 'center',
    marginLeft: ws(6),
    gap: isIos ? ws(3) : 0,
  },
  besideLike: { paddingRight: ws(84) },
  name: { color: styleConfig.text.color.$dark, fontSize: styleConfig.text.size.$s },
  level: { color: styleConfig.text.color.$label },
  like: { position: 'absolute', right: 0 },
});
