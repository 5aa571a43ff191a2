import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

const SPRING = { stiffness: 150, damping: 20, mass: 1, overshootClamping: false };

export interface SegmentedControlProps {
  segments: string[];
  currentIndex: number;
  /** Called for every press, also on the current segment. */
  onChange: (index: number) => void;
  isRTL?: boolean;
  /** Width of every segment until it is measured; with `fixWidth` permanently. */
  width?: number;
  fixWidth?: boolean;
  indicatorWidth?: number;
  indicator?: () => ReactNode;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  segmentedControlWrapper?: StyleProp<ViewStyle>;
  pressableWrapper?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle>;
}

const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0);

/** A row of labels with an indicator that springs under the current one. */
export function SegmentedControl({
  segments,
  currentIndex,
  onChange,
  isRTL,
  width = ws(48),
  fixWidth,
  indicatorWidth = 0,
  indicator,
  activeTextStyle,
  inactiveTextStyle,
  segmentedControlWrapper,
  pressableWrapper,
  tileStyle,
}: SegmentedControlProps) {
  const initialWidth = width || ws(40);
  const [measured, setMeasured] = useState<Record<number, number>>({});
  const widths = segments.map((_, index) => (!fixWidth && measured[index]) || initialWidth);

  const translation = useSharedValue(0);
  const place = sum(widths.slice(0, currentIndex));
  const target = place + ((widths[currentIndex] ?? 0) - indicatorWidth) / 2;
  useEffect(() => {
    translation.set(withSpring(isRTL ? -target : target, SPRING));
  }, [translation, target, isRTL]);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: translation.get() }] }));

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.control, segmentedControlWrapper, { width: sum(widths) }]}
    >
      <Animated.View
        style={[
          styles.tile,
          indicator ? styles.fullTile : styles.emptyTile,
          { width: indicatorWidth },
          moving,
          tileStyle,
        ]}
      >
        {indicator?.()}
      </Animated.View>
      {segments.map((segment, index) => (
        <Touchable
          key={segment}
          accessibilityRole="tab"
          aria-selected={index === currentIndex}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={() => onChange(index)}
          onLayout={({ nativeEvent: { layout } }) => {
            if (!fixWidth && layout.width)
              setMeasured((widths) => ({ ...widths, [index]: layout.width }));
          }}
          style={[styles.segment, pressableWrapper]}
        >
          <View style={[styles.labelBox, fixWidth && { width: initialWidth }]}>
            <Text
              numberOfLines={1}
              style={[
                indicator ? styles.smallLabel : styles.label,
                index === currentIndex
                  ? [{ color: styleConfig.text.color.$light }, activeTextStyle]
                  : [{ color: styleConfig.text.color.$default }, inactiveTextStyle],
              ]}
            >
              {segment}
            </Text>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignItems: 'stretch',
    backgroundColor: styleConfig.background.$dark,
  },
  tile: { position: 'absolute', left: 0 },
  fullTile: { top: 0, bottom: 0, alignItems: 'center', justifyContent: 'flex-end' },
  emptyTile: { bottom: ws(4) },
  segment: { height: '100%', alignItems: 'stretch', justifyContent: 'center' },
  labelBox: { paddingHorizontal: ws(9), alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center', fontWeight: '600' },
  smallLabel: { textAlign: 'center', fontSize: styleConfig.text.size.$xs },
});
