import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { LikeButton } from '@/components/user/LikeButton';
import { defaultHeaderUrl } from '@/core/defaults';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { relationToAuthor } from '@/data/social/followed';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

interface HeaderTitleProps {
  /** The post or article that the screen shows. */
  detail: TimelineItem;
  /** Also an animated one: the title fades in once the author has scrolled away. */
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  pointerEvents?: ViewProps['pointerEvents'];
  /** Of the follow button's box. */
  rightStyle?: StyleProp<ViewStyle>;
}

/** The author in the header of a detail screen. */
export function HeaderTitle({
  detail: { user },
  style,
  pointerEvents,
  rightStyle,
}: HeaderTitleProps) {
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const aid = String(user?.aid ?? '');
  return (
    <Animated.View style={[styles.row, { pointerEvents }, style]}>
      <Avatar size={ws(24)} source={{ uri: user?.icon || defaultHeaderUrl }} />
      <Text textSize="xl" numberOfLines={1} style={styles.name}>
        {user?.name || '用户昵称'}
      </Text>
      {!isJunior && (
        <View style={rightStyle}>
          <LikeButton target={aid} relationStatus={relationToAuthor(user)} />
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    paddingLeft: ws(8),
  },
  name: { flex: 1, color: styleConfig.text.color.$dark },
});
