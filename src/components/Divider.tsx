/*
 * Draws a horizontal divider, either as a plain coloured box or as a picture laid behind the
 * children of a box. The `type` selects an entry of the picture table, which supplies the source
 * and the default height, and STRETCHES decides how that picture fills its width.
 */
import { StyleSheet, type ViewProps } from 'react-native';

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

/** Level lines may take any length; a cusp keeps its shape. */
const STRETCHES = new Set(['shadow', 'gradient', 'gradientDark']);

interface DividerProps extends ViewProps, StyleProps {
  type?: keyof typeof PICTURES | 'solid';
  /**
   * Used as it is, so the caller scales it; only the defaults go through `ws`. A height of 0 is
   * kept, and a height in `style` wins over both.
   */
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
    return <Box {...props} style={[{ height: height ?? ws(4), backgroundColor }, style]} />;
  }
  // The picture keeps the table's size even when `height` makes the box taller or shorter. As
  // `size` comes last in the picture's style, the width of `diamondShort` replaces the 100% that
  // the other pictures get.
  const { source, ...size } = PICTURES[type];
  return (
    <Box {...props} style={[{ height: height ?? size.height }, style]}>
      <DFastImage
        source={source}
        resizeMode={STRETCHES.has(type) ? 'stretch' : 'contain'}
        style={[styles.picture, zIndexMinusOne, size]}
      />
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: '100%' },
});
