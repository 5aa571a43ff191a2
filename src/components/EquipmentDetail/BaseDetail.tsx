import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { BounceIn, useAnimatedStyle } from 'react-native-reanimated';

import { PagingCarousel, useCarouselPage } from '@/components/Carousel/PagingCarousel';
import { DarkModal } from '@/components/overlay/DarkModal';
import { Loading } from '@/components/status/Loading';

import type { CardProps } from './cards/DetailBox';
import { itemHeight, type EquipmentDetailType } from './tables';

/** A neighbour's centre is this much less than a whole page away. */
const PARALLAX_OFFSET = 142;

/** Renders the card of one page: `(card) => <SkillCard {...card} />`. */
type RenderCard<Item> = (card: CardProps<Item>) => ReactNode;

export interface CarouselOptions {
  /** Already scaled; default: the height of the type's cards. */
  h?: number;
  /** The carousel bounces in, with `prefix` above it. */
  animateNode?: boolean;
  prefix?: ReactNode;
}

export interface DetailModalProps {
  isOpen?: boolean;
  onClose?: () => void;
  defaultIndex?: number;
  maskMarginBottom?: number;
  /** The pages are loading: a spinner shows while there are none. */
  isLoading?: boolean;
  carouselProps?: CarouselOptions;
  /** Above the carousel. */
  children?: ReactNode;
  footerNode?: ReactNode;
}

interface BaseDetailProps<Item> extends DetailModalProps {
  type: EquipmentDetailType;
  data?: readonly Item[] | null;
  renderItem: RenderCard<Item>;
}

/** A modal carousel of detail cards. It hides while its screen is covered. */
export function BaseDetail<Item>({
  isOpen,
  onClose,
  defaultIndex,
  maskMarginBottom,
  isLoading,
  type,
  data,
  renderItem,
  carouselProps: { h = itemHeight[type], animateNode, prefix } = {},
  children,
  footerNode,
}: BaseDetailProps<Item>) {
  const { width } = useWindowDimensions();
  return (
    <DarkModal
      isOpen={isOpen}
      onClose={onClose}
      maskMarginBottom={maskMarginBottom}
      style={styles.screen}
      contentStyle={styles.content}
    >
      {children}
      {/* The carousel reads its start page once, so it must not mount before the pages are there. */}
      {data?.length ? (
        <Animated.View entering={animateNode ? BounceIn : undefined} style={styles.stage}>
          {animateNode && prefix}
          <PagingCarousel
            data={data}
            keyOf={(_item, index) => String(index)}
            renderItem={(item) => <Page item={item} renderItem={renderItem} />}
            width={width}
            height={h}
            defaultIndex={defaultIndex}
            threshold={30}
            turnMs={1200}
            parallax={{ step: width - PARALLAX_OFFSET, scale: 0.75 }}
          />
        </Animated.View>
      ) : (
        isLoading && <Loading />
      )}
      {footerNode}
    </DarkModal>
  );
}

function Page<Item>({ item, renderItem }: { item: Item; renderItem: RenderCard<Item> }) {
  const { way } = useCarouselPage();
  const maskStyle = useAnimatedStyle(() => ({ opacity: Math.min(Math.abs(way.get()), 1) }));
  return <View style={styles.page}>{renderItem({ item, maskStyle })}</View>;
}

const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  // The whole screen, so that `children` can lay a picture behind the carousel.
  content: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  stage: { alignItems: 'center' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
