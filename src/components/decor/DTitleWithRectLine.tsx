import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { splitStyleProps, type StyleProps } from '@/components/theme/styleProps';
import { ws } from '@/core/scale';

interface DTitleWithRectLineProps extends ViewProps, StyleProps {
  children?: ReactNode;
}

/** A title between two ornamental lines. */
export function DTitleWithRectLine({ children, style, ...props }: DTitleWithRectLineProps) {
  const [shortStyle, rest] = splitStyleProps(props);
  return (
    <View {...rest} style={[styles.row, shortStyle, style]}>
      <DFastImage
        source={images['achievement/score/left-rect-line'].source}
        resizeMode="contain"
        style={styles.line}
      />
      {children}
      <DFastImage
        source={images['achievement/score/right-rect-line'].source}
        resizeMode="contain"
        style={styles.line}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: ws(5) },
});
