import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Text as SvgText } from 'react-native-svg';

import { reportImages } from '@/assets/reportImages';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY } from '@/core/scale';

import { Plate } from './Plate';

interface RadarChartProps {
  /** The chart's side on screen. The outer ring's radius is a third of it. */
  graphSize: number;
  /** Steps from the centre to the outer ring. */
  scaleCount: number;
  /** Every so many steps have their number written. */
  numberInterval: number;
  /** By axis name, clockwise from the top. 1 is the outer ring. */
  data: ReadonlyMap<string, number>;
}

/** Units of the view box in one point on screen. */
const UNITS = 3;
const lines = { stroke: '#7f715a', strokeWidth: 2, fill: 'none' };

export function RadarChart({ graphSize, scaleCount, numberInterval, data }: RadarChartProps) {
  const axes = [...data];
  const steps = Array.from({ length: scaleCount + 1 }, (_, step) => step);
  const side = UNITS * graphSize;

  const pointAt = (axis: number, radius: number) => {
    const angle = (2 * Math.PI * axis) / axes.length - Math.PI / 2;
    return [Math.cos(angle) * radius * graphSize, Math.sin(angle) * radius * graphSize];
  };
  const written = (axis: number, radius: number) =>
    pointAt(axis, radius)
      .map((coordinate) => coordinate.toFixed(4))
      .join(',');
  const polygon = (radiusOf: (value: number) => number) =>
    `M${axes.map(([, value], axis) => written(axis, radiusOf(value))).join('L')}z`;

  return (
    <View
      accessible
      role="img"
      aria-label={axes.map(([name, value]) => `${name} ${Math.round(value * 100)}`).join('，')}
      style={[styles.chart, { width: graphSize, height: graphSize }]}
    >
      <Svg width={graphSize} height={graphSize} viewBox={`0 0 ${side} ${side}`}>
        <G transform={`translate(${side / 2} ${side / 2})`}>
          {steps
            .filter((step) => step > 0 && step % 2 === 0)
            .map((step) => (
              <Path key={step} d={polygon(() => step / scaleCount)} {...lines} />
            ))}
          <Path
            d={polygon((value) => value)}
            stroke="rgba(140, 117, 68, 0.6)"
            strokeWidth={2.5}
            fill="rgba(140, 117, 68, 0.5)"
          />
          <Path d={axes.map((_, axis) => `M0,0L${written(axis, 1.1)}`).join('')} {...lines} />
          {steps
            .filter((step) => step % numberInterval === 0)
            .map((step) => (
              <SvgText
                key={step}
                x={-20}
                y={-(step / scaleCount) * graphSize}
                textAnchor="middle"
                fill={styleConfig.tabBar.$defaultColor}
                fontFamily={FONT_FAMILY}
                fontSize={30}
              >
                {step}
              </SvgText>
            ))}
        </G>
      </Svg>
      {/* Views, because a browser's capture leaves out pictures inside an SVG. */}
      {axes.map(([name], axis) => {
        const [x, y] = pointAt(axis, 1.2);
        const transform = [{ translateX: x / UNITS }, { translateY: y / UNITS - 3 }];
        return (
          <Plate
            key={name}
            picture={reportImages['achievement/report/tag-bg']}
            style={[styles.caption, { transform }]}
          >
            <Text.Main size={12}>{name}</Text.Main>
          </Plate>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center' },
  caption: { position: 'absolute' },
});
