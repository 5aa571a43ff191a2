/*
 * Folds content in and out below a player and draws the arrow that controls it. The parent owns
 * `isOpen` and gives it to both `Fold` and `FoldToggle`. `Fold` decides whether the content exists
 * at all, keeping it for the length of the fade after closing, while `Folding` measures it and
 * animates height and opacity.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { ArrowUpIcon } from '@/components/icons/arrows';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import { DAMAGE_COLORS } from './playerParts';

/**
 * Both the length of the fade and the delay before unmounting. A shorter delay would cut the fade
 * off.
 */
const FADE_MS = 500;

interface FoldProps {
  isOpen: boolean;
  children: ReactNode;
}

/** Fades its content in and out while the rows below make room. The content is mounted only while it shows. */
export function Fold({ isOpen, children }: FoldProps) {
  const [isMounted, setIsMounted] = useState(isOpen);
  // Set while rendering, so React renders again at once and the content appears without a pass
  // through an effect. The check on `isMounted` keeps this from looping.
  if (isOpen && !isMounted) setIsMounted(true);
  // Reopening within the 500 ms runs the cleanup, which cancels the timer, so the content isn't
  // removed while it is open.
  useEffect(() => {
    if (isOpen || !isMounted) return;
    const timer = setTimeout(() => setIsMounted(false), FADE_MS);
    return () => clearTimeout(timer);
  }, [isOpen, isMounted]);
  return isMounted && <Folding isOpen={isOpen}>{children}</Folding>;
}

function Folding({ isOpen, children }: FoldProps) {
  // Zero until the content has been laid out. The first run of the effect therefore aims at 0;
  // once a height of, say, 180 is reported, it runs again and springs to 180. Content that changes
  // its height later is followed the same way.
  const [fullHeight, setFullHeight] = useState(0);
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);
  useEffect(() => {
    // Clamping stops the spring at its target, so no gap flashes open below the content and the
    // height doesn't go below 0 on closing.
    height.set(withSpring(isOpen ? fullHeight : 0, { overshootClamping: true }));
    opacity.set(withTiming(isOpen ? 1 : 0, { duration: FADE_MS }));
  }, [isOpen, fullHeight, height, opacity]);
  const folding = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));
  // The content is positioned absolutely, so it is measured at its natural height although the
  // frame around it starts at 0 and clips it.
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.frame, folding]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

interface FoldToggleProps {
  playerName?: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The arrow under a player. While open it sits on a tip of the panel below. */
export function FoldToggle({ playerName = '', isOpen, onPress }: FoldToggleProps) {
  return (
    <Touchable
      aria-label={`${playerName}的伤害明细`}
      aria-expanded={isOpen}
      // Not downwards while open: the panel has a control of its own.
      hitSlop={{ top: ws(40), bottom: isOpen ? 0 : ws(10) }}
      onPress={onPress}
      style={styles.toggle}
    >
      <View style={styles.clip}>
        {isOpen && <View style={styles.diamond} />}
        <View style={isOpen ? styles.onDiamond : styles.turned}>
          <ArrowUpIcon size={ws(18)} color="#988A71" />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The tip is a square of 30 turned by 45 degrees, about 42 across. With `top` at 9 its centre lies
 * at 24, the lower edge of `clip`, so only the upper half shows: a triangle that is widest where
 * the panel begins.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, width: '100%' },
  toggle: { alignSelf: 'center', paddingHorizontal: ws(28) },
  clip: {
    width: ws(44),
    height: ws(24),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  diamond: {
    position: 'absolute',
    top: ws(9),
    width: ws(30),
    height: ws(30),
    backgroundColor: DAMAGE_COLORS.panel,
    transform: [{ rotate: '45deg' }],
  },
  onDiamond: { transform: [{ translateY: ws(5) }] },
  turned: { transform: [{ rotate: '180deg' }] },
});
