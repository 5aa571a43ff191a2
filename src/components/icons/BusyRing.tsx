import { useEffect } from 'react';
import Animated, {
  Easing,
  cancelAnimation,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';

import { nail } from './shapes';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const ROUND = 1200;
const cusp =
  'M36,13.5C43,11.5 47.5,9 50,2.5C52.5,9 57,11.5 64,13.5C57,13 53,14 50,17.5C47,14 43,13 36,13.5Z';

type Tone = { ring: string; cold: string; hot: string };
const tones = {
  ember: { ring: '#5C4930', cold: '#6E5736', hot: '#F4B66E' },
  /** On parchment and on pictures. */
  light: { ring: '#A69873', cold: '#A69873', hot: '#FAEEBA' },
} satisfies Record<string, Tone>;

function Cusp({ turn, time, tone }: { turn: number; time: SharedValue<number>; tone: Tone }) {
  const animatedProps = useAnimatedProps(() => {
    // How far the light is past this cusp, in rounds; it fades over half of one.
    const past = (time.value - turn / 360 + 1) % 1;
    return { fillOpacity: Math.max(0, 1 - past * 2) };
  });
  return (
    <>
      <Path d={cusp} fill={tone.cold} transform={`rotate(${turn} 50 50)`} />
      <AnimatedPath
        d={cusp}
        fill={tone.hot}
        transform={`rotate(${turn} 50 50)`}
        animatedProps={animatedProps}
      />
    </>
  );
}

/** The busy animation: the four cusps of a ring light up in turn. */
export function BusyRing({
  size = 56,
  tone = 'ember',
}: {
  size?: number;
  tone?: keyof typeof tones;
}) {
  const still = useReducedMotion();
  const time = useSharedValue(0);
  useEffect(() => {
    if (still) return undefined;
    time.value = withRepeat(withTiming(1, { duration: ROUND, easing: Easing.linear }), -1);
    return () => cancelAnimation(time);
  }, [still, time]);
  const colors = tones[tone];
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100" fill="none">
      <Circle cx={50} cy={50} r={36.5} stroke={colors.ring} strokeWidth={2.2} />
      <Path d={nail(50, 50, 15, 0.7)} fill={colors.cold} />
      {[0, 90, 180, 270].map((turn) => (
        <Cusp key={turn} turn={turn} time={time} tone={colors} />
      ))}
    </Svg>
  );
}
