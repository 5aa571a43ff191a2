/*
 * Draws one corner ornament as a single filled path and makes four components from it that differ
 * in their rotation alone. A change to the path therefore shows in all four corners.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { nail } from './shapes';

// The ornament in the corners of panels and dialogs: bow, star and tracery, turned for each corner.

const corner =
  'M0,11.5A11.5,11.5 0 0 0 11.5,0H48L11.7,1.9A11.2,11.2 0 0 1 1.9,11.7L0,48Z' +
  nail(4.3, 4.3, 3.7, 1) +
  'M4.2,42C3.7,25 4.3,15.2 8.7,12.7C11.4,11.3 13.1,12.8 16.2,16.2C13.4,14.3 11.7,13.8 9.9,15C6.9,17.2 6,27 4.2,42Z' +
  'M42,4.2C25,3.7 15.2,4.3 12.7,8.7C11.3,11.4 12.8,13.1 16.2,16.2C14.3,13.4 13.8,11.7 15,9.9C17.2,6.9 27,6 42,4.2Z';

type Props = { size: number; color: string; style?: StyleProp<ViewStyle> };

/**
 * Turns clockwise around 24,24, the middle of the 48 box, so the drawing stays inside it: at 90
 * the corner point 0,0 lands on 48,0, the top right.
 */
const pattern = (turn: number) =>
  function PatternIcon({ size, color, style }: Props) {
    return (
      <Svg width={size} height={size} viewBox="0 0 48 48" style={[style]}>
        <Path d={corner} fill={color} transform={`rotate(${turn} 24 24)`} />
      </Svg>
    );
  };

export const PatternTopLeftIcon = pattern(0);
export const PatternTopRightIcon = pattern(90);
export const PatternBottomRightIcon = pattern(180);
export const PatternBottomLeftIcon = pattern(270);
