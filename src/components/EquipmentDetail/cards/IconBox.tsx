/*
 * Stacks a frame, an icon and optional marks in one bordered box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ws } from '@/core/scale';

import { TILE_GROUND } from '../tiles/Tile';

interface IconBoxProps {
  icon?: string;
  frame: ImageSource;
  /**
   * Already scaled. The height follows it unless given, so a width alone makes a square.
   */
  width?: number;
  height?: number;
  /** Marks over the icon. */
  children?: ReactNode;
}

/** The icon of a card's item in the frame of its quality. */
export function IconBox({ icon, frame, width = ws(42), height = width, children }: IconBoxProps) {
  // The order sets the layers: the frame lies behind the icon, and the marks come on top.
  return (
    <View style={[styles.box, { width, height }]}>
      <DFastImage source={frame} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <DFastImage source={{ uri: icon }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: ws(0.5), borderColor: '#927C55', backgroundColor: TILE_GROUND },
});
