import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { PagingCarousel, useCarouselPage } from '@/components/Carousel/PagingCarousel';
import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { LockIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { CollectionEntry } from '@/core/records/roleData';
import { ws } from '@/core/scale';

import { FramedPicture } from '../ScoreScreen/collection/FramedPicture';

const CARD_HEIGHT = ws(400);
/** A neighbour's centre is this much less than a whole page away. */
const PARALLAX_OFFSET = 142;

interface CollectionDetailProps {
  data: CollectionEntry[];
  defaultIndex?: number;
}

/** A card for each entry, over a page counter. */
export function CollectionDetail({ data, defaultIndex = 0 }: CollectionDetailProps) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(defaultIndex);
  return (
    <>
      <PagingCarousel
        data={data}
        keyOf={(_entry, index) => String(index)}
        renderItem={(entry) => <CollectionDetailItem entry={entry} />}
        width={width}
        height={CARD_HEIGHT}
        defaultIndex={defaultIndex}
        threshold={30}
        turnMs={1200}
        parallax={{ step: width - PARALLAX_OFFSET, scale: 0.75 }}
        onChange={setPage}
      />
      <View style={styles.counter}>
        <DFastImage
          source={roleSheetImages['achievement/collection/page-bg-black'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <Text.Label size={13}>
          {page + 1}/{data.length}
        </Text.Label>
      </View>
    </>
  );
}

function CollectionDetailItem({ entry }: { entry: CollectionEntry }) {
  const { way } = useCarouselPage();
  const dimming = useAnimatedStyle(() => ({ opacity: Math.min(Math.abs(way.get()), 1) }));
  return (
    <View style={styles.card}>
      <DFastImage
        source={roleSheetImages['achievement/collection/detail-bg'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <FramedPicture size="s" uri={entry.icon} style={styles.picture}>
        {!entry.unlock && (
          <View style={styles.lock}>
            <LockIcon size={ws(20)} color={styleConfig.text.color.$label} />
          </View>
        )}
      </FramedPicture>
      <DHeading numberOfLines={1} style={styles.name}>
        {entry.name}
      </DHeading>
      <Text.Label size={13} textAlign="center">
        {entry.unlock ? '已获得' : '未获得'}
      </Text.Label>
      <Divider type="angleGray" style={styles.divider} />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.texts}>
        <Text size={13}>{entry.desc}</Text>
        {!!entry.source && (
          <Text.Label size={13} style={styles.source}>
            {entry.source}
          </Text.Label>
        )}
      </ScrollView>
      <Animated.View style={[styles.veil, dimming]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: ws(250),
    height: CARD_HEIGHT,
    paddingTop: ws(46),
    paddingBottom: ws(14),
    paddingHorizontal: ws(15),
  },
  picture: { alignSelf: 'center', width: ws(114), height: ws(150) },
  lock: { position: 'absolute', right: ws(4), bottom: ws(6) },
  name: { marginTop: ws(27), textAlign: 'center', color: styleConfig.tabBar.$defaultColor },
  divider: { marginVertical: ws(8) },
  // In a browser a scroll view would otherwise take the carousel's sideways swipes.
  texts: { touchAction: 'pan-y' } as ViewStyle,
  source: { marginTop: ws(10) },
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
  counter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ws(72),
    height: ws(20),
    marginTop: ws(20),
  },
});
