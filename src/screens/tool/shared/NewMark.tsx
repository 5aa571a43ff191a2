import type { ImageStyle, StyleProp } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

const { source, width, height } = images['act/new'];
const corner = {
  position: 'absolute',
  top: 0,
  right: 0,
  width: ws(width),
  height: ws(height),
} as const;

/** "新", at the upper right corner of its parent. */
export function NewMark({ style }: { style?: StyleProp<ImageStyle> }) {
  return <DFastImage source={source} testID="new-mark" style={[corner, style]} />;
}
