import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type RefreshControlProps, type ViewProps } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Loading } from '@/components/status/Loading';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** How far down the indicator rests while the list refreshes; a pull beyond it starts the refresh. */
const REST = ws(56);
const FURTHEST = ws(84);
const MARK = ws(32);

/** Resistance: the further the pull, the less the indicator moves. */
const stretch = (distance: number) => FURTHEST * (1 - Math.exp(-distance / (FURTHEST * 1.6)));

type Pull = { x: number; y: number; pulling: boolean };

/** The browser has no pull to refresh: this one wraps the scroll view and follows the touches. */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  enabled = true,
  children,
}: RefreshControlProps & ViewProps) {
  const frame = useRef<View>(null);
  const pulled = useSharedValue(0);
  const [isPulling, setIsPulling] = useState(false);
  const handler = useRef({ refreshing, onRefresh });
  useEffect(() => {
    handler.current = { refreshing, onRefresh };
  }, [refreshing, onRefresh]);
  useEffect(() => {
    if (!isPulling) pulled.set(withTiming(refreshing ? REST : 0, { duration: 200 }));
  }, [refreshing, isPulling, pulled]);

  useEffect(() => {
    const scroller = (frame.current as unknown as HTMLElement | null)?.lastElementChild;
    if (!enabled || !scroller) return;
    let pull: Pull | undefined;

    const start = ({ touches }: TouchEvent) => {
      const { clientX: x, clientY: y } = touches[0];
      const ready = touches.length === 1 && scroller.scrollTop <= 0 && !handler.current.refreshing;
      pull = ready ? { x, y, pulling: false } : undefined;
    };
    const move = (event: TouchEvent) => {
      if (!pull) return;
      const dx = event.touches[0].clientX - pull.x;
      const dy = event.touches[0].clientY - pull.y;
      if (!pull.pulling && (dy <= Math.abs(dx) || scroller.scrollTop > 0)) {
        if (dx || dy) pull = undefined;
        return;
      }
      if (!pull.pulling) setIsPulling(true);
      pull.pulling = true;
      if (event.cancelable) event.preventDefault();
      pulled.set(stretch(Math.max(0, dy)));
    };
    const end = () => {
      if (!pull?.pulling) return;
      pull = undefined;
      setIsPulling(false);
      if (pulled.get() >= REST) handler.current.onRefresh?.();
    };

    const listeners = { touchstart: start, touchmove: move, touchend: end, touchcancel: end };
    const entries = Object.entries(listeners) as [string, EventListener][];
    entries.forEach(([name, listener]) =>
      scroller.addEventListener(name, listener, { passive: name !== 'touchmove' }),
    );
    return () =>
      entries.forEach(([name, listener]) => scroller.removeEventListener(name, listener));
  }, [enabled, pulled]);

  const following = useAnimatedStyle(() => ({
    opacity: interpolate(pulled.get(), [0, REST], [0, 1], Extrapolation.CLAMP),
    transform: [
      { translateY: pulled.get() - MARK },
      { rotate: `${interpolate(pulled.get(), [0, REST], [-180, 0], Extrapolation.CLAMP)}deg` },
    ],
  }));

  return (
    <View ref={frame} style={styles.frame}>
      <Animated.View style={[styles.mark, { top: progressViewOffset }, following]}>
        {/* Spinning while hidden would keep the page busy forever. */}
        {(isPulling || refreshing) && <Loading size={MARK - ws(8)} />}
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  mark: {
    position: 'absolute',
    left: '50%',
    marginLeft: -MARK / 2,
    width: MARK,
    height: MARK,
    zIndex: 2,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$dark,
    pointerEvents: 'none',
  },
});
