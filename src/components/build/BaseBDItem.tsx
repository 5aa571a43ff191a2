import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { TopicTag } from '@/components/decor/TopicTag';
import { DFastImage } from '@/components/DFastImage';
import { renditionOf } from '@/components/post/mediaSize';
import { HighLightText } from '@/components/search/HighLightText';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { CareerText } from '@/core/enums/career';
import { safeJSONParse } from '@/core/json';
import type { TimelineExtra, TimelineItem, TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';
import { formatContentInfo } from '@/data/builds/content';
import { usePush } from '@/hooks/usePush';

export interface BaseBDItemProps {
  item?: TimelineItem;
  /** Renders the content above the build. */
  header?: () => ReactNode;
  /** Renders the content below its picture. */
  footer?: () => ReactNode;
  type?: 'default' | 'topBD';
  showTitle?: boolean;
  /** Shows the frame even if it is not a top build. */
  showBorder?: boolean;
  keyword?: string;
  /** More tags, after the topics. */
  extraTag?: string[];
  disablePress?: boolean;
}

/** Pixels of a card picture on the highest-density screens. */
const CARD_PIXELS = 945;

function CardPicture({ media }: { media?: TimelineMedia }) {
  if (!media?.url) return null;
  const uri = renditionOf(media, CARD_PIXELS);
  return <DFastImage source={{ uri }} resizeMode="contain" style={styles.fill} />;
}

/** What every card of a shared build shows: its title, its tags and its picture. */
export const BaseBDItem = memo(function BaseBDItem({ item, ...props }: BaseBDItemProps) {
  return item?.message_id ? <Card item={item} {...props} /> : null;
});

function Card({
  item,
  header,
  footer,
  type = 'default',
  showTitle = true,
  showBorder = false,
  keyword,
  extraTag = [],
  disablePress,
}: BaseBDItemProps & { item: TimelineItem }) {
  const push = usePush();
  const isTop = type === 'topBD';
  const hasFrame = isTop || showBorder;
  const extra: TimelineExtra | null =
    typeof item.extra === 'string' ? safeJSONParse(item.extra) : item.extra;
  const { title = '', topics } = formatContentInfo(extra?.contentInfo);
  const career = CareerText[extra?.career ?? 0];
  const { message_id } = item;

  return (
    <Touchable
      role="article"
      disabled={disablePress}
      onPress={() => push('bdDetailScreen', { id: String(message_id), isTop })}
    >
      {header?.()}
      <View style={hasFrame ? styles.framed : styles.plain}>
        {hasFrame && (
          <DFastImage
            source={images['bd/peizhuang-diban'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
        )}
        {showTitle && (
          <View style={styles.titleRow}>
            <HighLightText
              content={title}
              keyword={keyword}
              wrapperStyle={styles.titleBox}
              style={[styles.title, isTop && styles.topTitle]}
            />
            {isTop && <DFastImage source={images['bd/badge/jing'].source} size={ws(20.33)} />}
          </View>
        )}
        <View style={styles.tags}>
          {[...(career ? [career] : []), ...topics, ...extraTag].map((tag, index) => (
            <TopicTag key={index} content={tag} size="s" />
          ))}
        </View>
        <View style={[styles.picture, !hasFrame && styles.ground]}>
          <CardPicture media={item.media_url?.[0]} />
        </View>
        {footer?.()}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  framed: { padding: ws(11), marginBottom: ws(10) },
  plain: { paddingBottom: ws(10) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: ws(6), marginBottom: ws(6) },
  titleBox: { width: 'auto', flexShrink: 1 },
  title: { fontSize: ws(15), lineHeight: ws(20) },
  topTitle: { color: styleConfig.text.color.$light },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ws(6), marginBottom: ws(3) },
  picture: { height: ws(121.67), padding: ws(8), marginBottom: ws(8) },
  ground: { backgroundColor: styleConfig.background.$dark },
  fill: { width: '100%', height: '100%' },
});
