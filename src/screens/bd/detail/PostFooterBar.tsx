import { StyleSheet, View } from 'react-native';

import { FooterBtn } from '@/components/comments/FooterBtn';
import { FooterOperation, MUTED_GOLD } from '@/components/comments/FooterOperation';
import { BaseBottomReply } from '@/components/comments/reply/BaseBottomReply';
import { DButton } from '@/components/DButton/DButton';
import { DownloadIcon } from '@/components/icons/arrows';
import { StarIcon } from '@/components/icons/social';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { toggleFavorite } from '@/data/builds/operateBuild';
import { useGuest } from '@/hooks/useGuest';
import { useOneAtATime } from '@/hooks/useOneAtATime';

interface PostFooterBarProps {
  id: string;
  /** None while it loads. */
  post: TimelineItem | null;
  favoriteNum: number;
  onSave: () => void;
  onScrollToComment: () => void;
}

const { $default, $light } = styleConfig.text.color;

/** The comment input between "保存至游戏" and the post's counters. */
export function PostFooterBar({
  id,
  post,
  favoriteNum,
  onSave,
  onScrollToComment,
}: PostFooterBarProps) {
  const { loginPressIntercept } = useGuest();
  const { run } = useOneAtATime();
  const isFavorite = !!post?.added_favourite;

  const saveButton = (
    <View style={styles.save}>
      <DButton
        wrapperStyle={styles.saveButton}
        _text={{ size: 11, style: styles.saveLabel }}
        onPress={() => loginPressIntercept(() => post && onSave())}
      >
        保存至游戏
      </DButton>
      <View style={styles.saveIcon}>
        <DownloadIcon size={ws(12)} color={$default} />
      </View>
    </View>
  );

  const favoriteButton = (
    <FooterBtn
      accessibilityLabel="收藏"
      selected={isFavorite}
      icon={<StarIcon size={ws(22)} color={isFavorite ? $light : MUTED_GOLD} filled={isFavorite} />}
      count={post ? favoriteNum : '-'}
      onPress={() => loginPressIntercept(() => post && void run(() => toggleFavorite(post)))}
    />
  );

  return (
    <BaseBottomReply
      variant="community"
      id={id}
      left={saveButton}
      right={
        <FooterOperation
          detail={post}
          showShare={false}
          first={favoriteButton}
          onPressComment={onScrollToComment}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  save: { justifyContent: 'center', marginRight: ws(8) },
  saveButton: { width: ws(97), height: ws(25.67) },
  saveLabel: { paddingLeft: ws(14), lineHeight: ws(24) },
  saveIcon: { position: 'absolute', left: ws(13), pointerEvents: 'none' },
});
