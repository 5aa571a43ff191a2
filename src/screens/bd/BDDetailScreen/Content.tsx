import { Pressable, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { PreviewContent } from '@/components/build/PreviewContent/PreviewContent';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { ListFailed } from '@/components/list/ListFailed';
import { frameLine } from '@/components/post/frameLine';
import { PictureGrid } from '@/components/post/PictureGrid';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { UserItem } from '@/components/user/UserItem';
import { CareerText } from '@/core/enums/career';
import { CATEGORY } from '@/core/enums/content';
import { timeAgo } from '@/core/format/time';
import { getFilePickerURL } from '@/core/pictureUrl';
import type { BuildInfo } from '@/core/records/equipment';
import type { TimelineItem, TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';
import { formatContentInfo, readExtra } from '@/data/builds/content';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { TagRow } from '../detail/TagRow';

interface ContentProps {
  post: TimelineItem;
  isTop: boolean;
  buildInfo?: BuildInfo;
  isBuildLoading: boolean;
  hasBuildFailed: boolean;
  onRetry: () => unknown;
}

/** A build's post: author, title, topics, card, description and pictures. */
export function Content({
  post,
  isTop,
  buildInfo,
  isBuildLoading,
  hasBuildFailed,
  onRetry,
}: ContentProps) {
  const { buildid, career, contentInfo, ipInfo } = readExtra(post);
  const { title, content, topics } = formatContentInfo(contentInfo);
  const isBdRank = post.category === CATEGORY.BDRANK;
  // The first picture is the card, for the feeds.
  const pictures = (post.media_url ?? []).slice(1).filter(Boolean);

  return (
    <>
      {!isBdRank && (
        <>
          <View style={styles.author}>
            <UserItem
              user={{ ...post.user, intro: timeAgo(post.ts) }}
              size={ws(35)}
              nameStyle={styles.name}
              descStyle={styles.time}
              ip={ipInfo?.subdivisions ?? ''}
            />
          </View>
          <Divider type="solid" height={ws(6)} />
        </>
      )}
      <View style={styles.heading}>
        {!isBdRank && (
          <View style={styles.titleRow}>
            {isTop && <DFastImage source={images['bd/badge/jing'].source} size={ws(20.33)} />}
            <Text textSize="l" style={styles.title}>
              {title}
            </Text>
          </View>
        )}
        <TagRow tags={[career ? CareerText[career] : undefined, ...topics]} />
      </View>
      {hasBuildFailed && <ListFailed description="配装数据获取不到" onRetry={onRetry} />}
      {isBuildLoading && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
      {buildInfo && (
        <PreviewContent
          buildId={buildid}
          messageId={post.message_id}
          buildInfo={buildInfo}
          isBdRank={isBdRank}
        />
      )}
      {!!content && <Text.Secondary style={[styles.block, styles.text]}>{content}</Text.Secondary>}
      {pictures.length > 0 && (
        <View style={styles.block}>
          <Pictures pics={pictures} />
        </View>
      )}
      <Divider type="solid" style={styles.end} />
    </>
  );
}

function Pictures({ pics }: { pics: TimelineMedia[] }) {
  const navigation = useRootNavigation();
  const show = (defaultIndex: number) =>
    navigation.navigate('showPicsScreen', { pics, defaultIndex, canShare: true });
  if (pics.length > 1) return <PictureGrid medias={pics} onPress={show} />;
  const [{ url }] = pics;
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel="查看图片"
      onPress={() => show(0)}
      style={styles.single}
    >
      {!!url && (
        <DFastImage
          source={{ uri: getFilePickerURL({ url, h: 750 }) }}
          resizeMode="cover"
          style={[StyleSheet.absoluteFill, frameLine]}
        />
      )}
    </Pressable>
  );
}

const { $appPaddingX, border, text } = styleConfig;

const styles = StyleSheet.create({
  author: {
    paddingVertical: ws(8),
    paddingHorizontal: $appPaddingX,
    borderTopWidth: ws(0.33),
    borderBottomWidth: ws(0.33),
    borderColor: border.$thinColor,
  },
  name: { fontSize: ws(14), color: text.color.$dark },
  time: { fontSize: ws(11) },
  heading: {
    gap: ws(10),
    paddingTop: ws(14),
    paddingBottom: ws(8),
    paddingHorizontal: $appPaddingX,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  title: { flexShrink: 1 },
  // About as high as a card, so that what follows it hardly moves.
  loading: { height: ws(640), alignItems: 'center', paddingTop: ws(120) },
  block: { marginTop: ws(14), marginHorizontal: $appPaddingX },
  text: { lineHeight: ws(22) },
  single: { height: ws(200), backgroundColor: text.color.$label },
  end: { marginTop: ws(24) },
});
