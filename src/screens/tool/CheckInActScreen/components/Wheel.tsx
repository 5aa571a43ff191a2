import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Text } from '@/components/Text';
import { EASE_OUT } from '@/components/theme/motion';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const ROW = ws(40);
/** Rows on either side of the selected one. */
const AROUND = 2;
/** How long a flick keeps its speed. */
const COAST_SECONDS = 0.12;
const SETTLE = { duration: 220, easing: EASE_OUT };

interface WheelProps {
  label: string;
  options: string[];
  selectedIndex: number;
  onChange: (index: number) => void;
}

/** Picks one option by a drag or a tap. A pan, because the browser's scroll view doesn't snap to rows. */
export function Wheel({ label, options, selectedIndex, onChange }: WheelProps) {
  const last = options.length - 1;
  /** In rows; a fraction while the wheel turns. */
  const position = useSharedValue(selectedIndex);
  useEffect(() => position.set(withTiming(selectedIndex, SETTLE)), [position, selectedIndex]);

  const settle = (rows: number) => {
    'worklet';
    const index = clamp(Math.round(rows), 0, last);
    position.set(withTiming(index, SETTLE));
    if (index !== selectedIndex) scheduleOnRN(onChange, index);
  };
  const pan = Gesture.Pan()
    .onChange(({ changeY }) => {
      position.set(clamp(position.get() - changeY / ROW, -0.4, last + 0.4));
    })
    .onEnd(({ velocityY }) => {
      settle(position.get() - (velocityY * COAST_SECONDS) / ROW);
    });
  const tap = Gesture.Tap().onEnd(({ y }) => {
    settle(position.get() + y / ROW - AROUND - 0.5);
  });

  return (
    <GestureDetector gesture={Gesture.Race(pan, tap)}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={label}
        aria-valuetext={options[selectedIndex]}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          settle(selectedIndex + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        style={styles.wheel}
      >
        <View style={[styles.row, styles.band]} />
        {options.map((option, index) => (
          <Row key={option} text={option} index={index} position={position} />
        ))}
      </View>
    </GestureDetector>
  );
}

function Row(props: { text: string; index: number; position: SharedValue<number> }) {
  const { text, index, position } = props;
  const turning = useAnimatedStyle(() => {
    const away = index - position.get();
    const distance = Math.min(Math.abs(away), AROUND + 1);
    return {
      opacity: 1 - distance / (AROUND + 1),
      transform: [{ translateY: away * ROW }, { scale: 1 - distance * 0.08 }],
    };
  });
  return (
    <Animated.View style={[styles.row, turning]}>
      <Text.Black textSize="xl" selectable={false}>
        {text}
      </Text.Black>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: (2 * AROUND + 1) * ROW, overflow: 'hidden' },
  row: {
    position: 'absolute',
    top: AROUND * ROW,
    left: 0,
    right: 0,
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: {
    backgroundColor: '#BBAD94',
    borderColor: styleConfig.border.$color,
    borderTopWidth: ws(0.5),
    borderBottomWidth: ws(0.5),
  },
});
