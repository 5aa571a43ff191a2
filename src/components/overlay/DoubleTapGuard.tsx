import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MS = 350;
/** How far from the first tap the second may land. */
const REACH = 24;

interface Spot {
  left: number;
  top: number;
}

/**
 * Keeps the second tap of a double tap off the screen, dialog or step that the first one brought to the front. Only the
 * tapped spot is covered, so everything else responds at once. Fill the screen with it: touches count from its corner.
 */
export function DoubleTapGuard({ frontKey, children }: { frontKey: string; children: ReactNode }) {
  const lastTouch = useRef<Spot>(undefined);
  const [covered, setCovered] = useState<Spot>();

  useLayoutEffect(() => {
    setCovered(lastTouch.current);
    const timer = setTimeout(() => setCovered(undefined), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [frontKey]);

  const noteTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    lastTouch.current = { left: pageX - REACH, top: pageY - REACH };
    return false;
  };

  return (
    <View style={styles.stack} onStartShouldSetResponderCapture={noteTouch}>
      {children}
      {covered && <View collapsable={false} style={[styles.cover, covered]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  cover: {
    position: 'absolute',
    width: 2 * REACH,
    height: 2 * REACH,
    // On Android gestures pass through a view without a background.
    backgroundColor: 'rgba(0,0,0,0.01)',
  },
});
