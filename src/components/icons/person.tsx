/*
 * Three icons come from the shared icon factory, while the letter draws its own Svg because its
 * box is 85 by 71 and not square.
 */
import Svg, { Path } from 'react-native-svg';

import { icon, iconSize, type IconProps } from './Icon';
import { nail } from './shapes';

// The person centre and the notification centre.

export const MaleIcon = icon({
  line: 'M9.8,8.4A5.8,5.8 0 1 0 9.81,8.4ZM14,10L20,4M14.4,3.8H20.2V9.6',
});
/**
 * The circle's centre is 12,8.6 and its radius 5.8, so its lowest point is 14.4, where the stem
 * begins.
 */
export const FemaleIcon = icon({
  line: 'M12,2.8A5.8,5.8 0 1 0 12.01,2.8ZM12,14.4V22M8.2,18.4H15.8',
});
export const BroomIcon = icon({
  line: 'M10.6,8.6V2.6H13.4V8.6H18.2A1.8,1.8 0 0 0 20,10.4V12.6H4V10.4A1.8,1.8 0 0 0 5.8,8.6ZM5.2,12.6C5.2,16 4.6,18.8 3.4,21.2H20.6C19.4,18.8 18.8,16 18.8,12.6M9.2,16.4L8.6,21.2M14.8,16.4L15.4,21.2',
});

/** A crowned letter; `size` is its width. */
export function OfficialMailIcon({ size = 28, color = '#D9BA83', style }: IconProps) {
  // The height is taken from this width in the ratio of the viewBox: a width of 85 gives 71.
  const width = iconSize(size);
  return (
    <Svg width={width} height={(width * 71) / 85} viewBox="0 0 85 71" fill="none" style={[style]}>
      <Path
        d="M13,24H72A6,6 0 0 0 78,30V62A6,6 0 0 0 72,68H13A6,6 0 0 0 7,62V30A6,6 0 0 0 13,24ZM11,29L31,44M74,29L54,44"
        stroke={color}
        strokeWidth={4.6}
      />
      <Path
        d={`M26,18L23,4L34,11L42.5,0L51,11L62,4L59,18Z${nail(42.5, 48, 13, 0.8)}`}
        fill={color}
      />
    </Svg>
  );
}
