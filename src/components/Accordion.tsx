/*
 * Shows a pressable header above a body that slides open and shut. The open flag comes from the
 * caller or from local state, and an effect turns it into one animated progress value. That value
 * drives both the height of the clipping frame and the turn of the icon, so the two stay in step.
 * The body stays mounted while closed, which keeps its state and lets it be measured.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Touchable } from '@/components/Touchable';

interface AccordionProps {
  title?: ReactNode;
  /** Upright while open, rotated while closed. */
  headerIcon?: ReactNode;
  /** When given, the accordion is controlled. */
  isOpen?: boolean;
  /** Called by a press on the header, with what `isOpen` would become. */
  onPress?: (isOpen: boolean) => void;
  duration?: number;
  children?: ReactNode;
  parentContainerStyles?: StyleProp<ViewStyle>;
  headerStyles?: StyleProp<ViewStyle>;
  bodyStyles?: StyleProp<ViewStyle>;
}

/** A header that expands and collapses its body. */
export function Accordion({
  title,
  headerIcon,
  isOpen,
  onPress,
  duration = 200,
  children,
  parentContainerStyles,
  headerStyles,
  bodyStyles,
}: AccordionProps) {
  const [ownOpen, setOwnOpen] = useState(false);
  // `??` lets an explicit false count as controlled; local state is used only when the prop is
  // absent.
  const open = isOpen ?? ownOpen;

  // Progress from 0, closed, to 1, open. It starts at 0, so an accordion mounted open unfolds on
  // arrival.
  const animatedHeightValue = useSharedValue(0);
  const bodyHeight = useSharedValue(0);
  useEffect(() => {
    animatedHeightValue.set(withTiming(open ? 1 : 0, { duration }));
  }, [open, duration, animatedHeightValue]);

  // With a body of 240 points, halfway progress gives a height of 120. Before the first layout the
  // height is 0.
  const frame = useAnimatedStyle(() => ({
    height: animatedHeightValue.get() * bodyHeight.get(),
  }));
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${180 * (1 - animatedHeightValue.get())}deg` }],
  }));

  const pressHeader = () => {
    // A controlled accordion moves only when the caller passes a new `isOpen`.
    if (isOpen === undefined) setOwnOpen(!ownOpen);
    onPress?.(!isOpen);
  };

  return (
    <View style={parentContainerStyles}>
      <Touchable aria-expanded={open} onPress={pressHeader} style={[styles.header, headerStyles]}>
        {title}
        <Animated.View style={turn}>{headerIcon}</Animated.View>
      </Touchable>
      <Animated.View style={[styles.frame, frame, bodyStyles]}>
        <View
          style={styles.body}
          onLayout={({ nativeEvent }) => bodyHeight.set(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The absolute body lies outside the frame's layout, so it reports its full height even while the
 * frame is 0 high.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  frame: { overflow: 'hidden' },
  body: { position: 'absolute', top: 0, width: '100%' },
});
