import { StyleSheet, View } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { PreviewContent } from '@/components/build/PreviewContent/PreviewContent';
import { DFastImage } from '@/components/DFastImage';
import { ShareImage } from '@/components/share/ShareImage';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { CATEGORY } from '@/core/enums/content';
import { ws } from '@/core/scale';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useShareBD, type ShareBDPayload } from '@/store/slices/modal';

import { TagRow } from '../detail/TagRow';

/** Shares a build as a picture. */
export function ShareBD() {
  const dispatch = useAppDispatch();
  const payload = useShareBD();
  return (
    <ShareImage isOpen onClose={() => dispatch(clearModalConfig())}>
      {!!payload?.buildInfo && !!payload.curBDDetail && <ShareView {...payload} />}
    </ShareImage>
  );
}

function ShareView({ buildInfo, contentInfo, curBDDetail }: ShareBDPayload) {
  const { user, buildId, messageId, category } = curBDDetail;
  const isBdRank = category === CATEGORY.BDRANK;
  return (
    <View style={styles.view}>
      {!isBdRank && (
        <View style={styles.author}>
          <DFastImage
            source={equipmentImages['bd/share-header-bg'].source}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
          <Avatar size={ws(32)} source={{ uri: user?.icon || defaultHeaderUrl }} />
          <Text textSize="xl" numberOfLines={1} style={flex1}>
            {user?.name}
          </Text>
        </View>
      )}
      <View style={styles.heading}>
        {!!contentInfo.title && (
          <Text size={18} style={styles.title}>
            {contentInfo.title}
          </Text>
        )}
        <TagRow tags={contentInfo.topics} />
      </View>
      <PreviewContent
        shareView
        buildId={buildId}
        messageId={messageId}
        buildInfo={buildInfo}
        isBdRank={isBdRank}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { paddingVertical: ws(18) },
  author: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(10),
    height: ws(42),
    marginHorizontal: ws(14),
    marginBottom: ws(18),
    paddingHorizontal: ws(14),
  },
  heading: { gap: ws(13), marginBottom: ws(8), marginHorizontal: styleConfig.$appPaddingX },
  title: { lineHeight: ws(20) },
});
