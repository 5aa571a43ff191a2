import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ws } from '@/core/scale';

interface PlateProps {
  picture: { source: ImageSource; width: number; height: number };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A text centred on a picture, which has its own size unless the text needs more. */
export function Plate({ picture, style, children }: PlateProps) {
  const size = { minWidth: ws(picture.width), minHeight: ws(picture.height) };
  return (
    <View style={[styles.plate, size, style]}>
      <DFastImage source={picture.source} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ plate: { alignItems: 'center', justifyContent: 'center' } });
