import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { readArticle } from '@/data/articles/readArticle';
import { postShare } from '@/data/share/postShare';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useModalPayload } from '@/store/slices/modal';

const line = <Divider type="solid" height={ws(0.33)} backgroundColor={styleConfig.border.$color} />;

/** Shares an article's link, under a preview of the card that others will see. */
export function ShareArticle() {
  const dispatch = useAppDispatch();
  const article = useModalPayload('ShareArticle')?.article;
  if (!article) return null;

  const share = { ...postShare(article), title: readArticle(article).title, desc: '' };
  return (
    <LinkShareModal
      isOpen
      onClose={() => dispatch(clearModalConfig())}
      shareConfig={share}
      contentChildren={
        <>
          <Text accessibilityRole="header" textSize="xl" style={styles.heading}>
            分享
          </Text>
          {line}
          <View style={styles.band}>
            {!!share.thumbImageUrl && (
              <DFastImage source={{ uri: share.thumbImageUrl }} resizeMode="cover" size={ws(80)} />
            )}
            <Text numberOfLines={3} style={styles.title}>
              {share.title}
            </Text>
          </View>
          {line}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: ws(12), textAlign: 'center', color: '#7F6849' },
  band: {
    height: ws(80),
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: ws(18),
    backgroundColor: '#958568',
  },
  title: { flex: 1, marginHorizontal: ws(15), lineHeight: ws(18.5), color: '#F5E9B5' },
});
