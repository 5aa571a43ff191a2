import { PixelRatio, StyleSheet, type ViewProps } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { zIndexMinusOne } from '@/components/theme/atoms';
import { Box } from '@/components/theme/Box';
import type { StyleProps } from '@/components/theme/styleProps';
import { ws } from '@/core/scale';

const PICTURES = {
  angle: { source: images['divider/divider-angle'].source, height: ws(3.67) },
  angleGray: { source: images['divider/divider-rect-gray'].source, height: ws(3.67) },
  shadow: { source: images['divider/divider-shadow'].source, height: ws(7.33) },
  gradient: { source: images['divider/divider-gradient'].source, height: ws(2) },
  gradientDark: { source: images['divider/divider-gradient-dark'].source, height: ws(0.33) },
  diamondShort: {
    source: images['bd/rect-divider-short'].source,
    height: ws(4.67),
    width: ws(152.67),
  },
};

/** Horizontal lines may take any length; a cusp keeps its shape. */
const STRETCHES = new Set(['shadow', 'gradient', 'gradientDark']);

/** A thinner line would vanish at some screen positions. */
const PIXEL = 1 / PixelRatio.get();

interface DividerProps extends ViewProps, StyleProps {
  type?: keyof typeof PICTURES | 'solid';
  height?: number;
  /** Of a solid divider. */
  backgroundColor?: string;
}

export function Divider({
  type = 'angle',
  height,
  backgroundColor = '#2A231D',
  style,
  children,
  ...props
}: DividerProps) {
  if (type === 'solid') {
    const bar = { height: Math.max(height ?? ws(4), PIXEL), backgroundColor };
    return <Box {...props} style={[bar, style]} />;
  }
  const { source, ...size } = PICTURES[type];
  return (
    <Box {...props} style={[styles.box, { height: height ?? size.height }, style]}>
      <DFastImage
        source={source}
        resizeMode={STRETCHES.has(type) ? 'stretch' : 'contain'}
        style={[styles.picture, zIndexMinusOne, size, { height: Math.max(size.height, PIXEL) }]}
      />
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  // On phones the picture would otherwise go behind the parent's background.
  box: { zIndex: 0 },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%' },
});
