import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

const BORDER_WIDTH = ws(0.67);

/** Width of a small box, for the empty cells of a grid. */
export const SMALL_BOX_WIDTH = ws(106);

interface FramedPictureProps {
  size: 'l' | 's';
  uri?: string;
  /** Laid over the picture, inside the frame. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a collectible: wide, or a third of a row. */
export function FramedPicture({ size, uri, children, style }: FramedPictureProps) {
  return (
    <View style={[styles[size], style]}>
      <DFastImage
        source={roleSheetImages[`achievement/collection/border-${size}`].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.inside}>
        {!!uri && (
          <DFastImage source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  l: { height: ws(133) },
  s: { width: SMALL_BOX_WIDTH, height: ws(140) },
  inside: { flex: 1, justifyContent: 'flex-end', margin: BORDER_WIDTH },
});
