import { StyleSheet, View } from 'react-native';

import type { DButtonProps } from '@/components/DButton/DButton';
import { RankBadge } from '@/components/decor/RankBadge';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { LikeButton } from '@/components/user/LikeButton';
import { SocialAvatar } from '@/components/user/SocialAvatar';
import type { SocialUser } from '@/core/records/social';
import { ws } from '@/core/scale';
import { relationToAuthor } from '@/data/social/followed';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

const SMALL_BUTTON: DButtonProps = {
  // It overlays the avatar, which must keep its own presses.
  hitSlop: { bottom: ws(14), left: ws(6), right: ws(6) },
  wrapperStyle: { width: ws(52), height: ws(16) },
  _text: { style: { fontSize: ws(8), lineHeight: ws(16), color: styleConfig.icon.$defaultColor } },
};

/** One of the best build makers, with the medal of their place. */
export function RecommendBDUserItem({ user, index }: { user: SocialUser; index: number }) {
  const navigation = useRootNavigation();
  const aid = String(user.aid ?? '');
  const isOwn = aid === String(useAppSelector(getAppUid));
  return (
    <View testID="maker" style={styles.column}>
      <SocialAvatar
        user={user}
        size={ws(54)}
        onPress={() => navigation.navigate('personCenterScreen', { appuid: aid })}
      />
      <Text textSize="xs" numberOfLines={1} style={styles.name}>
        {isOwn && (
          <Text textSize="xs" color="#aa9770">
            [我]
          </Text>
        )}
        {user.name}
      </Text>
      <LikeButton
        xs
        target={aid}
        relationStatus={relationToAuthor(user)}
        likeBtnProps={SMALL_BUTTON}
        unlikeBtnProps={SMALL_BUTTON}
        style={styles.follow}
      />
      <RankBadge index={index} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: ws(60), alignItems: 'center', paddingBottom: ws(12) },
  name: { marginTop: ws(12) },
  follow: { position: 'absolute', top: ws(45), left: ws(4), zIndex: 12 },
  badge: { top: ws(1), left: ws(1), pointerEvents: 'none' },
});
