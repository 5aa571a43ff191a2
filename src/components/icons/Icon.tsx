import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export type IconProps = {
  /** Points, or a step of the size scale as a string: "5" is 20, "6" is 24, "10" is 40. */
  size?: number | string;
  color?: string;
  /** Fills the icon's area, for what the user has already chosen: a like, a favourite. */
  filled?: boolean;
  style?: StyleProp<ViewStyle>;
  mb?: number;
  mr?: number;
};

/** One icon on the 24 grid: lines of one weight, at most one solid accent. */
export type Drawing = {
  line?: string;
  solid?: string;
  /** The outline that fills when the icon is chosen. */
  area?: string;
};

const STEP = 4;
/**
 * No icon is designed smaller than this, so a smaller whole number is a step too. A scaled size is never an integer.
 */
const SMALLEST = 8;

export function iconSize(size: number | string) {
  const isStep = typeof size === 'string' || (size < SMALLEST && Number.isInteger(size));
  return isStep ? Number(size) * STEP : size;
}

export function icon({ line, solid, area }: Drawing) {
  // A recycled row re-renders with the same icons.
  return memo(function Icon({ size = 24, color = '#D9BA83', filled, style, mb, mr }: IconProps) {
    const side = iconSize(size);
    // A line thinner than one point breaks up on the screen.
    const width = Math.max(1.5, 24 / side);
    return (
      <Svg
        width={side}
        height={side}
        viewBox="0 0 24 24"
        fill="none"
        style={[{ marginBottom: mb, marginRight: mr }, style]}
      >
        {filled && area ? <Path d={area} fill={color} /> : null}
        {line ? <Path d={line} stroke={color} strokeWidth={width} strokeMiterlimit={8} /> : null}
        {solid ? <Path d={solid} fill={color} /> : null}
      </Svg>
    );
  });
}

/** A larger drawing for placeholders, on the 72 grid, in one colour and tints of it. */
export function picture(draw: (color: string) => ReactNode) {
  return function PictureIcon({ size = 72, color = '#6C635C', style, mb, mr }: IconProps) {
    const side = iconSize(size);
    return (
      <Svg
        width={side}
        height={side}
        viewBox="0 0 72 72"
        fill="none"
        style={[{ marginBottom: mb, marginRight: mr }, style]}
      >
        {draw(color)}
      </Svg>
    );
  };
}
