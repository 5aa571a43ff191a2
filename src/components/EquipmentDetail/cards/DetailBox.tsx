import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { DHeading } from '@/components/decor/DHeading';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ws } from '@/core/scale';

const CARD_WIDTH = ws(220);

export interface CardProps<Item> {
  item: Item;
  /** Darkens the card while it is a side page of the carousel. Without it the card is clear. */
  maskStyle?: ComponentProps<typeof Animated.View>['style'];
}

interface DetailBoxProps extends Pick<CardProps<never>, 'maskStyle'> {
  /** Already scaled, like `h`. */
  w?: number;
  h: number;
  bg: ImageSource;
  topBg?: ImageSource;
  bottomBg: ImageSource;
  bottomHeight?: number;
  children: ReactNode;
}

/** The frame of an equipment card: its pictures, its content and the mask over both. */
export function DetailBox({
  w = CARD_WIDTH,
  h,
  bg,
  topBg,
  bottomBg,
  bottomHeight = ws(60),
  maskStyle,
  children,
}: DetailBoxProps) {
  const width = w + ws(8);
  return (
    <View style={[styles.panel, { width, height: h }]}>
      <View style={[styles.face, styles.ground]} />
      <DFastImage
        source={bg}
        resizeMode="stretch"
        style={[styles.picture, { top: 0, width, height: h - ws(24) }]}
      />
      {!!topBg && (
        <DFastImage
          source={topBg}
          resizeMode="stretch"
          style={[styles.picture, styles.header, { width }]}
        />
      )}
      <DFastImage
        source={bottomBg}
        resizeMode="stretch"
        style={[styles.picture, { bottom: 0, width, height: bottomHeight }]}
      />
      {children}
      <CardMask maskStyle={maskStyle} style={styles.face} />
    </View>
  );
}

interface CardMaskProps extends Pick<CardProps<never>, 'maskStyle'> {
  style: StyleProp<ViewStyle>;
}

export function CardMask({ maskStyle, style }: CardMaskProps) {
  return maskStyle ? <Animated.View style={[styles.shade, style, maskStyle]} /> : null;
}

export function CardTitle({ children }: { children: ReactNode }) {
  return (
    <DHeading numberOfLines={2} style={styles.title}>
      {children}
    </DHeading>
  );
}

/** The part of a card that scrolls. */
export function CardBody({ children }: { children: ReactNode }) {
  return (
    <ScrollView persistentScrollbar indicatorStyle="white" style={styles.body}>
      <View style={styles.blocks}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    marginVertical: ws(13),
    paddingTop: ws(13),
    paddingBottom: ws(40),
    paddingHorizontal: ws(24),
  },
  picture: { position: 'absolute', left: 0 },
  header: { top: -ws(3), height: ws(156.4) },
  shade: { position: 'absolute', backgroundColor: 'rgba(0,0,0,0.6)', pointerEvents: 'none' },
  // Inside the frame's ornaments.
  face: { top: ws(5.4), bottom: ws(16), left: ws(10.2), right: ws(10.2) },
  // Keeps the text readable until the pictures have loaded.
  ground: { position: 'absolute', bottom: ws(30), backgroundColor: '#17120E' },
  title: { textAlign: 'center', lineHeight: ws(22) },
  // In a browser a scroll view would otherwise take the carousel's sideways swipes.
  body: { flex: 1, marginRight: -ws(8), touchAction: 'pan-y' } as ViewStyle,
  blocks: { gap: ws(8), paddingVertical: ws(8), paddingRight: ws(8) },
});
