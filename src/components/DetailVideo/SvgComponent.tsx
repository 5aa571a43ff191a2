/*
 * Draws a round badge in a 112 by 112 box, scaled to the given size: a dim disc, two rings, a cusp
 * on each side and a play triangle.
 */
import Svg, { Circle, Path } from 'react-native-svg';

const COLOR = '#c6af8c';
/**
 * Drawn at the top with its tip at (56, 1); quarter turns about the centre make the other three.
 */
const CUSP =
  'M41,12.5C48,10.5 53,8 56,1C59,8 64,10.5 71,12.5C64,12 59,13 56,17C53,13 48,12 41,12.5Z';

/** The play badge over a video's cover. */
export function SvgComponent({ width, height }: { width: number; height: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 112 112" fill="none">
      <Circle cx={56} cy={56} r={44} fill="#110D07" opacity={0.4} />
      <Path
        fill={COLOR}
        fillRule="evenodd"
        d="M56,11A45,45 0 1 0 56.01,11ZM56,14A42,42 0 1 1 55.99,14ZM56,18.5A37.5,37.5 0 1 0 56.01,18.5ZM56,19.7A36.3,36.3 0 1 1 55.99,19.7Z"
      />
      {[0, 90, 180, 270].map((turn) => (
        <Path key={turn} d={CUSP} fill={COLOR} transform={`rotate(${turn} 56 56)`} />
      ))}
      <Path
        d="M45,36C54,43.5 65,50.5 76,56C65,61.5 54,68.5 45,76C47,62 47,50 45,36Z"
        fill={COLOR}
      />
    </Svg>
  );
}
