import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { withoutFontPadding } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { FONT_FAMILY, ws } from '@/core/scale';

import type { TabItemProps } from './tabItem.types';
import { useIsChosen } from './useIsChosen';

const activeColor = styleConfig.tabBar.$defaultColor;
const inactiveColor = styleConfig.text.color.$dark;
const REACH = { top: 12, bottom: 12 };

/** A tab on a picture, which lights up as the pager comes near. */
export function DTabSelectItem(props: TabItemProps) {
  const { index, name, label, onPress, onLayout, indexDecimal, style } = props;
  const isChosen = useIsChosen(index, indexDecimal);
  const lighting = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - Math.abs(index - indexDecimal.get())),
  }));
  const coloring = useAnimatedStyle(() => ({
    color: Math.abs(index - indexDecimal.get()) < 0.5 ? activeColor : inactiveColor,
  }));

  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isChosen}
      hitSlop={REACH}
      onPress={() => onPress(name)}
      onLayout={onLayout && (({ nativeEvent }) => onLayout(nativeEvent.layout))}
      style={[styles.item, style]}
    >
      <View style={styles.box}>
        <DFastImage
          source={images['achievement/score/tab'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <Animated.View style={[StyleSheet.absoluteFill, lighting]}>
          <DFastImage
            source={images['achievement/score/tab-active'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        {typeof label === 'function' ? (
          label(props)
        ) : (
          <Animated.Text allowFontScaling={false} style={[styles.label, coloring]}>
            {label}
          </Animated.Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { width: ws(75), height: ws(20), alignItems: 'center', justifyContent: 'center' },
  box: { width: '100%', height: ws(20), alignItems: 'center' },
  label: { fontFamily: FONT_FAMILY, fontSize: ws(11), lineHeight: ws(20), ...withoutFontPadding },
});
