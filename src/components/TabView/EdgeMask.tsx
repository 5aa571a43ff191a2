import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

const sources = {
  left: images['components/topbar-mask_01'].source,
  right: images['components/topbar-mask_02'].source,
};

interface EdgeMaskProps {
  side: keyof typeof sources;
  offset: SharedValue<number>;
  /** Furthest offset of the strip. */
  furthest: number;
}

/** Shades an end of the tab strip while there are tabs beyond it. */
export function EdgeMask({ side, offset, furthest }: EdgeMaskProps) {
  const showing = useAnimatedStyle(() => {
    const beyond = side === 'left' ? offset.get() : furthest - offset.get();
    return { opacity: Math.min(Math.max(beyond, 0), 1), zIndex: beyond > 0 ? 98 : -1 };
  });
  return (
    <Animated.View style={[styles.mask, side === 'left' ? styles.left : styles.right, showing]}>
      <DFastImage source={sources[side]} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mask: { position: 'absolute', top: 0, width: ws(35), height: ws(40), pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
});
