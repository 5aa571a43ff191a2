import { StyleSheet, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { clearText, textActiveShadow, withoutFontPadding } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { FONT_FAMILY } from '@/core/scale';

import type { TabItemProps } from './tabItem.types';
import { useIsChosen } from './useIsChosen';

/** A tab with a text. */
export function MaterialTabItem(props: TabItemProps) {
  const {
    index,
    name,
    label,
    onPress,
    onLayout,
    scrollEnabled,
    indexDecimal,
    labelStyle,
    activeColor = 'rgba(0, 0, 0, 1)',
    inactiveColor = 'rgba(0, 0, 0, 1)',
    activeFontSize = styleConfig.text.size.$m,
    inactiveFontSize = styleConfig.text.size.$s,
    hasShadow = false,
    style,
    ...pressable
  } = props;

  const isChosen = useIsChosen(index, indexDecimal);
  const { textShadowRadius } = textActiveShadow;
  const { textShadowColor: glow, textShadowOffset } = StyleSheet.flatten<TextStyle>([
    textActiveShadow,
    labelStyle,
  ]);
  const following = useAnimatedStyle(() => {
    const active = Math.abs(index - indexDecimal.get()) < 0.5;
    const color = active ? activeColor : inactiveColor;
    if (!hasShadow) return { color };
    return {
      color,
      fontSize: active ? activeFontSize : inactiveFontSize,
      // A browser applies a shadow only as a whole, and keeps the previous one when the radius is 0.
      textShadowColor: active ? glow : clearText,
      textShadowOffset,
      textShadowRadius,
    };
  });

  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isChosen}
      {...pressable}
      onPress={() => onPress(name)}
      onLayout={onLayout && (({ nativeEvent }) => onLayout(nativeEvent.layout))}
      style={[styles.item, !scrollEnabled && styles.equalShare, style]}
    >
      {typeof label === 'function' ? (
        label(props)
      ) : (
        <Animated.Text allowFontScaling={false} style={[styles.label, labelStyle, following]}>
          {label}
        </Animated.Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },
  equalShare: { flex: 1 },
  label: { fontFamily: FONT_FAMILY, backgroundColor: 'transparent', ...withoutFontPadding },
});
