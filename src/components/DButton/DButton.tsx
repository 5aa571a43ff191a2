import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { ButtonSkin, type ButtonSize, type ButtonType } from '@/components/DButton/ButtonSkin';
import type { ImageSource } from '@/components/DFastImage';
import { BusyRing } from '@/components/icons/BusyRing';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { splitStyleProps, type StyleProps } from '@/components/theme/styleProps';
import { ws } from '@/core/scale';
import { pressAtOnce, TouchArea } from '@/platform/touch';

interface BorderColors {
  bg: string;
  outerBorder: string;
  innerBorder: string;
  textColor: string;
}
export type BorderColorSet = BorderColors & { disabled?: BorderColors };

const DEFAULT_COLORS: BorderColors = {
  bg: '#311d14',
  outerBorder: '#5d4c39',
  innerBorder: '#443224',
  textColor: styleConfig.text.color.$light,
};
const DEFAULT_DISABLED: BorderColors = {
  bg: '#221d1a',
  outerBorder: '#423d39',
  innerBorder: '#2f2a27',
  textColor: '#99938B',
};

export interface DButtonProps
  extends Omit<PressableProps, 'style' | 'children' | 'disabled'>, StyleProps {
  /** "operated" is the grey look of what is done or unavailable. */
  type?: ButtonType;
  bgSize?: ButtonSize;
  /** A flat box with two border lines instead of the picture. */
  bordered?: boolean | BorderColorSet;
  disabled?: boolean;
  /** Replaces the picture while the button is disabled. */
  disableBg?: ImageSource;
  /** Busy: ignores presses. */
  isLoading?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  _text?: TextProps;
  children?: ReactNode;
}

function borderColors(bordered: DButtonProps['bordered'], disabled?: boolean) {
  if (!bordered) return undefined;
  const colors: BorderColorSet = bordered === true ? DEFAULT_COLORS : bordered;
  return disabled ? (colors.disabled ?? DEFAULT_DISABLED) : colors;
}

/** The minimum touch target size. */
const FINGER = 44;

/** The button of the whole app: a label over a stretched picture, or in a double border. */
export function DButton({
  type = 'confirm',
  bgSize = 's',
  bordered,
  disabled,
  disableBg,
  isLoading,
  wrapperStyle,
  style,
  _text,
  children,
  onPressIn,
  onPressOut,
  ...props
}: DButtonProps) {
  const opacity = useSharedValue(1);
  const dimming = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const [shortStyle, rest] = splitStyleProps(props);
  const colors = borderColors(bordered, disabled);
  const { height } = StyleSheet.flatten([styles.box, wrapperStyle]);
  const missing = typeof height === 'number' ? Math.max(0, FINGER - height) : 0;
  const hitSlop = rest.hitSlop ?? missing / 2;
  const isOff = disabled || isLoading;

  return (
    <Animated.View
      testID="box"
      style={[
        styles.box,
        colors && {
          backgroundColor: colors.bg,
          borderColor: colors.outerBorder,
          borderWidth: ws(0.33),
        },
        dimming,
        wrapperStyle,
      ]}
    >
      {!colors && (
        <ButtonSkin type={type} bgSize={bgSize} picture={disabled ? disableBg : undefined} />
      )}
      <Pressable
        accessibilityRole="button"
        aria-busy={!!isLoading}
        {...pressAtOnce}
        {...rest}
        hitSlop={hitSlop}
        disabled={isOff}
        onPressIn={(event) => {
          opacity.set(0.6);
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          opacity.set(1);
          onPressOut?.(event);
        }}
        style={[
          styles.button,
          colors && { borderColor: colors.innerBorder, borderWidth: ws(0.33), margin: ws(1) },
          shortStyle,
          style,
        ]}
      >
        {!isOff && <TouchArea reach={hitSlop} />}
        {isLoading ? (
          <BusyRing size={ws(22)} tone="light" />
        ) : (
          <Text
            numberOfLines={1}
            {..._text}
            style={[styles.label, colors && { color: colors.textColor }, _text?.style]}
          >
            {children}
          </Text>
        )}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { height: ws(37), width: '100%', paddingHorizontal: 0 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    borderRadius: 0,
  },
  label: {
    width: '100%',
    textAlign: 'center',
    textAlignVertical: 'center',
    color: styleConfig.text.color.$default,
  },
});
