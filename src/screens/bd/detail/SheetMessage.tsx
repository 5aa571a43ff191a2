import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { isLoginChanging } from '@/data/account/interruptedTexts';

const SHOWN_MS = 3000;

/**
 * A message that hides itself. A new text replaces the visible one without restarting the timer. Once the sheet is gone,
 * it is a toast.
 */
export function useSheetMessage() {
  const [message, setMessage] = useState('');
  const isMounted = useRef(false);
  const passOn = useEffectEvent(() => {
    if (message && isLoginChanging()) showToast(message);
  });
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      passOn();
    };
  }, []);

  const isShown = !!message;
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setMessage(''), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isShown]);
  const showMessage = (text: string) => (isMounted.current ? setMessage(text) : showToast(text));
  return { message, showMessage, isMounted: () => isMounted.current };
}

/** A toast inside a sheet, where the player is looking. */
export function SheetMessage({ text }: { text: string }) {
  return (
    <View style={styles.layer} accessibilityLiveRegion="polite">
      {!!text && (
        <Animated.View entering={FadeInUp.duration(200)} style={styles.box}>
          <Text style={styles.text}>{text}</Text>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 50,
    left: ws(10),
    right: ws(10),
    alignItems: 'center',
    pointerEvents: 'none',
  },
  box: {
    paddingVertical: ws(10),
    paddingHorizontal: ws(12),
    borderRadius: ws(3),
    backgroundColor: '#484848',
  },
  text: { color: '#fbe2bc', lineHeight: ws(20), textAlign: 'center' },
});
