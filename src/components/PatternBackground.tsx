import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { ws } from '@/core/scale';

/** A bow, a star and cusped tracery, drawn for the top left corner on a grid of 48. */
const ORNAMENT =
  'M0,11.5A11.5,11.5 0 0 0 11.5,0H48L11.7,1.9A11.2,11.2 0 0 1 1.9,11.7L0,48ZM4.3,0.6Q5.41,3.19 8,4.3Q5.41,5.41 4.3,8Q3.19,5.41 0.6,4.3Q3.19,3.19 4.3,0.6ZM4.2,42C3.7,25 4.3,15.2 8.7,12.7C11.4,11.3 13.1,12.8 16.2,16.2C13.4,14.3 11.7,13.8 9.9,15C6.9,17.2 6,27 4.2,42ZM42,4.2C25,3.7 15.2,4.3 12.7,8.7C11.3,11.4 12.8,13.1 16.2,16.2C14.3,13.4 13.8,11.7 15,9.9C17.2,6.9 27,6 42,4.2Z';

interface CornerProps {
  size: number;
  color: string;
}

const corner = (name: string, turn: number, place: object) => {
  const cornerStyle = [styles.corner, place];
  function Corner({ size, color }: CornerProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 48 48" style={cornerStyle}>
        <Path d={ORNAMENT} fill={color} transform={`rotate(${turn} 24 24)`} />
      </Svg>
    );
  }
  Corner.displayName = name;
  return Corner;
};

const styles = StyleSheet.create({ corner: { position: 'absolute', pointerEvents: 'none' } });

const edge = ws(1);
const PatternTopLeftIcon = corner('PatternTopLeftIcon', 0, { top: edge, left: edge });
const PatternTopRightIcon = corner('PatternTopRightIcon', 90, { top: edge, right: edge });
const PatternBottomRightIcon = corner('PatternBottomRightIcon', 180, { bottom: edge, right: edge });
const PatternBottomLeftIcon = corner('PatternBottomLeftIcon', 270, { bottom: edge, left: edge });

interface PatternBackgroundProps {
  patternSize?: number;
  iconColor?: string;
}

/** The ornaments in the four corners of the view around. */
export function PatternBackground({
  patternSize = ws(37.33),
  iconColor = '#3e362c',
}: PatternBackgroundProps) {
  const ornament = { size: patternSize, color: iconColor };
  return (
    <>
      <PatternTopLeftIcon {...ornament} />
      <PatternTopRightIcon {...ornament} />
      <PatternBottomLeftIcon {...ornament} />
      <PatternBottomRightIcon {...ornament} />
    </>
  );
}
