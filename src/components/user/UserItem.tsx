import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { RankBadge } from '@/components/decor/RankBadge';
import { HighLightText } from '@/components/search/HighLightText';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { LikeButton } from '@/components/user/LikeButton';
import { SocialAvatar } from '@/components/user/SocialAvatar';
import type { SocialUser } from '@/core/records/social';
import { ws } from '@/core/scale';
import { relationToAuthor } from '@/data/social/followed';
import { useRootNavigation } from '@/hooks/useRootNavigation';

interface UserItemProps {
  user: SocialUser;
  /** Highlighted in red in the name. */
  keyword?: string;
  /** The zero-based rank. */
  tagIndex?: number;
  size?: number;
  nameStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
  /** The region, after the description. */
  ip?: string;
}

/** A player in one line, with the follow button. */
export const UserItem = memo(
  function UserItem({
    user,
    keyword = '',
    tagIndex,
    size = ws(52),
    nameStyle,
    descStyle,
    ip = '',
  }: UserItemProps) {
    const navigation = useRootNavigation();
    const { aid, name = '', intro } = user;
    const open = () => navigation.navigate('personCenterScreen', { appuid: aid ?? '' });
    return (
      <Touchable accessibilityRole="none" onPress={open} style={styles.row}>
        <View>
          <SocialAvatar user={user} size={size} onPress={open} />
          {typeof tagIndex === 'number' && <RankBadge index={tagIndex} />}
        </View>
        <View style={styles.lines}>
          <HighLightText content={name} keyword={keyword} numberOfLines={1} style={nameStyle} />
          <Text.Label numberOfLines={1} ellipsizeMode="tail" style={[styles.intro, descStyle]}>
            {`${intro || '这个人什么也没说'}    ${ip}`}
          </Text.Label>
        </View>
        {!!aid && <LikeButton target={aid} relationStatus={relationToAuthor(user)} />}
      </Touchable>
    );
  },
  (before, after) => before.keyword === after.keyword && before.user.aid === after.user.aid,
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: styleConfig.background.$defaultColor,
  },
  lines: { flex: 1, marginHorizontal: ws(8), gap: ws(4) },
  intro: { fontSize: ws(12) },
});
