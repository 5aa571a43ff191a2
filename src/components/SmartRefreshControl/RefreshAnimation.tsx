import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedProps,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import builtIn from './refreshAnimation.json';
import type { VectorAnimation } from './vectorAnimation';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface RefreshAnimationProps {
  source?: VectorAnimation;
  height: number;
  /** 0 to 1. */
  progress: SharedValue<number>;
}

/** Renders a vector animation at the frame given by the progress, without re-rendering. */
export function RefreshAnimation({
  source = builtIn as VectorAnimation,
  height,
  progress,
}: RefreshAnimationProps) {
  const [width, gridHeight] = source.size;
  return (
    <Svg
      width={(height * width) / gridHeight}
      height={height}
      viewBox={`0 0 ${width} ${gridHeight}`}
      fill="none"
    >
      {source.lines.map((line) => (
        <Line key={line.path} line={line} progress={progress} />
      ))}
    </Svg>
  );
}

function Line({
  line: { path, color, width, length, from, to },
  progress,
}: {
  line: VectorAnimation['lines'][number];
  progress: SharedValue<number>;
}) {
  const drawing = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(progress.get(), [from, to], [length, 0], Extrapolation.CLAMP),
  }));
  return (
    <AnimatedPath
      d={path}
      stroke={color}
      strokeWidth={width}
      strokeDasharray={[length, length]}
      animatedProps={drawing}
    />
  );
}
