import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { zIndexMinusOne } from '@/components/theme/atoms';

const SKINS = {
  confirm: {
    s: images['confirm/btn-confirm'],
    xs: images['confirm/btn-confirm-xs'],
    l: images['confirm/btn-confirm-l'],
  },
  cancel: {
    s: images['confirm/btn-cancel'],
    xs: images['confirm/btn-cancel'],
    l: images['confirm/btn-cancel-l'],
  },
  operated: {
    s: images['confirm/btn_bg_gray'],
    xs: images['confirm/btn-grey-xs'],
    l: images['confirm/btn_bg_gray-l'],
  },
};

export type ButtonType = keyof typeof SKINS;
export type ButtonSize = 's' | 'xs' | 'l';

/** Up to this much wider than the artwork, the ends still look right when stretched. */
const STRETCHABLE = 1.25;
/** Width of an end cap, as a fraction of the picture's height. */
const END = 0.45;

interface ButtonSkinProps {
  type: ButtonType;
  bgSize: ButtonSize;
  /** Replaces the skin. */
  picture?: ImageSource;
}

/** The picture behind a button, stretched to its box. In a much wider box only its middle stretches. */
export function ButtonSkin({ type, bgSize, picture }: ButtonSkinProps) {
  const skin = SKINS[type][bgSize];
  const [wide, setWide] = useState<{ width: number; height: number }>();

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const natural = (layout.height * skin.width) / skin.height;
    setWide(layout.width > natural * STRETCHABLE ? layout : undefined);
  };

  return (
    <View
      style={[StyleSheet.absoluteFill, zIndexMinusOne]}
      onLayout={bgSize === 's' && !picture ? measure : undefined}
    >
      {wide && !picture ? (
        <ThreeParts {...skin} box={wide} />
      ) : (
        <DFastImage source={picture ?? skin.source} resizeMode="stretch" style={styles.whole} />
      )}
    </View>
  );
}

interface ThreePartsProps {
  source: ImageSource;
  width: number;
  height: number;
  box: { width: number; height: number };
}

function ThreeParts({ source, width, height, box }: ThreePartsProps) {
  const natural = (box.height * width) / height;
  const end = Math.round(box.height * END);
  const middle = box.width - 2 * end;
  const stretch = middle / (natural - 2 * end);
  const parts = [
    { width: end, shown: natural, left: 0 },
    { width: middle, shown: natural * stretch, left: -end * stretch },
    { width: end, shown: natural, left: end - natural },
  ];
  return (
    <View style={styles.parts}>
      {parts.map((part, place) => (
        <View key={place} style={[styles.part, { width: part.width }]}>
          <DFastImage
            source={source}
            resizeMode="stretch"
            style={[styles.slice, { left: part.left, width: part.shown, height: box.height }]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  parts: { flexDirection: 'row', height: '100%' },
  part: { height: '100%', overflow: 'hidden' },
  slice: { position: 'absolute', top: 0 },
});
