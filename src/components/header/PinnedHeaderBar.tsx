import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { HeaderBar, type HeaderBarProps } from '@/components/header/HeaderBar';
import { HEADER_HANG, HEADER_HEIGHT } from '@/core/scale';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

interface PinnedHeaderBarProps extends Omit<HeaderBarProps, 'bgImageStyle' | 'titleStyle'> {
  /** The page's scroll offset; in collapsing tabs, `useCurrentTabScrollY()`. */
  scrollY: SharedValue<number>;
  /** Inside a collapsing header: its height less the collapsed height. Leave it out for a bar laid over a list. */
  collapseDistance?: number;
  /** The title and the background show once the offset is above this. */
  showAfter?: number;
  /** They fade in, in place of appearing at once. */
  fades?: boolean;
}

/** What stays of a collapsing header: the bar, down to the lower edge of its background. */
export const useCollapsedHeaderHeight = () => HEADER_HEIGHT + (useStatusBarHeight() || HEADER_HANG);

/** A header bar over a page's large picture. It stays at the top, and is see-through until the page is scrolled. */
export function PinnedHeaderBar({
  scrollY,
  collapseDistance,
  showAfter = 40,
  fades = false,
  ...bar
}: PinnedHeaderBarProps) {
  const height = useCollapsedHeaderHeight();
  const isPast = useDerivedValue(() => scrollY.get() > showAfter);
  const opacity = useDerivedValue(() => {
    const target = isPast.get() ? 1 : 0;
    return fades ? withTiming(target) : target;
  });
  const showing = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // The header moves up by as much, and not at all during a pull.
  const staying = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(Math.max(scrollY.get(), 0), collapseDistance ?? 0) }],
  }));
  return (
    <Animated.View style={[styles.box, { height }, staying]}>
      <HeaderBar {...bar} bgImageStyle={showing} titleStyle={showing} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, pointerEvents: 'box-none' },
});
