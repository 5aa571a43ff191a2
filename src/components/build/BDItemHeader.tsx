import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { MoreButton } from '@/components/post/MoreButton';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { LikeButton } from '@/components/user/LikeButton';
import { SocialAvatar } from '@/components/user/SocialAvatar';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { readTitle } from '@/data/builds/content';
import { relationToAuthor } from '@/data/social/followed';
import { usePush } from '@/hooks/usePush';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

/** Who shared a build, and what can be done with it. */
export function BDItemHeader({ item }: { item: TimelineItem }) {
  const push = usePush();
  const dispatch = useAppDispatch();
  const { user } = item;
  const aid = String(user?.aid ?? '');

  const openOperations = () => {
    const timeline = { ...item, showContent: readTitle(item.showContent) };
    dispatch(showModal({ modalName: 'ShieldTimeline', payload: { timeline } }));
  };
  return (
    <View style={styles.row}>
      <SocialAvatar
        user={user}
        size={ws(30)}
        onPress={() => push('personCenterScreen', { appuid: aid })}
      />
      <Text numberOfLines={1} style={styles.name}>
        {user?.name}
      </Text>
      <DFastImage source={images['bd/badge/peizhuang-huizhang'].source} size={ws(21.33)} />
      <View style={styles.gap} />
      <LikeButton xs target={aid} relationStatus={relationToAuthor(user)} />
      <MoreButton onPress={openOperations} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(6), paddingBottom: ws(6) },
  name: { flexShrink: 1, color: styleConfig.text.color.$dark },
  gap: { flex: 1 },
});
