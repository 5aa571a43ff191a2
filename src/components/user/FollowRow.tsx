import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { Avatar } from '@/components/user/Avatar';
import { LikeButton } from '@/components/user/LikeButton';
import { defaultHeaderUrl } from '@/core/defaults';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';

interface FollowRowProps {
  /** None while it loads, and then the row opens no page. */
  aid?: string;
  name?: string;
  icon?: string;
  intro?: string;
  /** None while it loads, and then no follow button. */
  relation?: string;
}

/** A player in a list of fans, follows or new followers. */
export function FollowRow({ aid, name, icon, intro, relation }: FollowRowProps) {
  const push = usePush();
  return (
    <View testID="follow-row" style={styles.row}>
      <Touchable
        aria-label={`${name || aid || '玩家'}的主页`}
        disabled={!aid}
        onPress={() => push('personCenterScreen', { appuid: aid })}
      >
        <Avatar size={ws(60)} source={{ uri: icon || defaultHeaderUrl }} />
      </Touchable>
      <View style={styles.lines}>
        <Text numberOfLines={1}>{name || aid}</Text>
        <Text.LabelDark size={12} numberOfLines={1} ellipsizeMode="tail">
          {intro || '这个人什么也没说'}
        </Text.LabelDark>
      </View>
      {!!aid && !!relation && <LikeButton target={aid} relationStatus={relation} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(72),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  lines: { flex: 1, gap: ws(4) },
});
