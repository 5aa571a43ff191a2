import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Avatar } from '@/components/Avatar';
import { DFastImage } from '@/components/DFastImage';
import { MoreDotIcon } from '@/components/icons/marks';
import { LikeButton } from '@/components/LikeButton';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { defaultHeaderUrl } from '@/core/defaults';
import { safeJSONParse } from '@/core/json';
import type { SocialUserExtra, TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { readTitle } from '@/data/builds/content';
import { relationToAuthor } from '@/data/social/followed';
import { usePush } from '@/hooks/usePush';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

/** As far as the follow button beside it allows. */
const MORE_REACH = { top: ws(20), right: ws(20), bottom: ws(20), left: ws(5) };

/** Who shared a build, and what can be done with it. */
export function BDItemHeader({ item }: { item: TimelineItem }) {
  const push = usePush();
  const dispatch = useAppDispatch();
  const { user } = item;
  const aid = String(user?.aid ?? '');
  const extra = user?.extra ? safeJSONParse<SocialUserExtra | null>(user.extra) : null;
  const frame = extra?.headPhotoFrame?.itempic;

  const openOperations = () => {
    const timeline = { ...item, showContent: readTitle(item.showContent) };
    dispatch(showModal({ modalName: 'ShieldTimeline', payload: { timeline } }));
  };
  return (
    <View style={styles.row}>
      <Avatar
        size={ws(30)}
        source={{ uri: user?.icon || defaultHeaderUrl }}
        headerFrame={frame ? { uri: frame } : undefined}
        userConfigServer={user?.config_server}
        onPress={() => push('personCenterScreen', { appuid: aid })}
      />
      <Text numberOfLines={1} style={styles.name}>
        {user?.name}
      </Text>
      <DFastImage source={images['bd/badge/peizhuang-huizhang'].source} size={ws(21.33)} />
      <View style={styles.gap} />
      <LikeButton xs target={aid} relationStatus={relationToAuthor(user)} />
      <Touchable accessibilityLabel="更多" hitSlop={MORE_REACH} onPress={openOperations}>
        <MoreDotIcon size={ws(18)} color={styleConfig.text.color.$inactive} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(6), paddingBottom: ws(6) },
  name: { flexShrink: 1, color: styleConfig.text.color.$dark },
  gap: { flex: 1 },
});
