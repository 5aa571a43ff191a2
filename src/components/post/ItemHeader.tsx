import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { MoreButton } from '@/components/post/MoreButton';
import { TailShowText } from '@/components/post/TailShowText';
import { Lv } from '@/components/role/Lv';
import { HighLightText } from '@/components/search/HighLightText';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { LikeButton } from '@/components/user/LikeButton';
import { readUserExtra, SocialAvatar } from '@/components/user/SocialAvatar';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { relationToAuthor } from '@/data/social/followed';
import { usePush } from '@/hooks/usePush';

interface ItemHeaderProps {
  item: TimelineItem;
  isSetTop?: boolean;
  tailShowText: boolean;
  keyword: string;
  /** Opens the post's operations; without it there is no button for them. */
  onMore?: () => void;
  /** The author's own lists lead nowhere new. */
  canOpenAuthor: boolean;
}

const LINES = 6;

/** The author of a post and what they wrote. */
export function ItemHeader({
  item: { user, showContent = '' },
  isSetTop,
  tailShowText,
  keyword,
  onMore,
  canOpenAuthor,
}: ItemHeaderProps) {
  const push = usePush();
  const extra = readUserExtra(user);
  const tail = extra?.tailIcon?.itempic;
  const aid = String(user?.aid ?? '');
  return (
    <>
      <View style={styles.row}>
        <SocialAvatar
          user={user}
          size={ws(42)}
          onPress={canOpenAuthor ? () => push('personCenterScreen', { appuid: aid }) : undefined}
        />
        <View style={styles.author}>
          <Text numberOfLines={1} style={styles.name}>
            {user?.name}
          </Text>
          {!!extra?.roleLevel && (
            <Lv
              lv={extra.roleLevel}
              godLv={extra.roleGodLevel || 0}
              textSize="xs"
              lvStyle={styles.level}
            />
          )}
        </View>
        {!!tail && <DFastImage source={{ uri: tail }} resizeMode="contain" style={styles.tail} />}
        <LikeButton xs target={aid} relationStatus={relationToAuthor(user)} />
        {onMore && <MoreButton onPress={onMore} style={styles.more} />}
      </View>
      {tailShowText ? (
        <TailShowText
          text={showContent}
          linesToTruncate={LINES}
          isSetTop={isSetTop}
          style={styles.text}
        />
      ) : (
        <HighLightText content={showContent} keyword={keyword} style={styles.text} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: ws(42), flexDirection: 'row', alignItems: 'center', marginBottom: ws(8) },
  author: { flex: 1, marginLeft: ws(8) },
  name: { color: styleConfig.text.color.$dark },
  level: { color: styleConfig.text.color.$inactive, lineHeight: ws(16) },
  tail: { width: ws(51), height: ws(31), marginRight: ws(6) },
  more: { marginLeft: ws(10) },
  text: { lineHeight: ws(18) },
});
