import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, LinearTransition } from 'react-native-reanimated';

import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import { getToasts, subscribeToToasts } from '@/core/toast';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

/** Renders the active toasts. It comes last in the root, after the overlay host. */
export function Toaster() {
  const toasts = useSyncExternalStore(subscribeToToasts, getToasts, getToasts);
  const top = useStatusBarHeight();

  return (
    <View style={[styles.layer, { top: top + ws(4) }]} accessibilityLiveRegion="polite">
      {toasts.map(({ id, text }) => (
        <Animated.View
          key={id}
          entering={FadeInUp.duration(200)}
          exiting={FadeOutUp.duration(200)}
          layout={LinearTransition.duration(200)}
          style={styles.toast}
        >
          <Text style={styles.text}>{text}</Text>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: ws(24),
    right: ws(24),
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
    gap: ws(8),
    pointerEvents: 'none',
  },
  toast: {
    paddingVertical: ws(10),
    paddingHorizontal: ws(16),
    borderRadius: ws(3),
    borderWidth: ws(0.67),
    borderColor: '#927C55',
    backgroundColor: '#484848',
  },
  text: {
    color: '#fbe2bc',
    lineHeight: ws(20),
    textAlign: 'center',
  },
});
