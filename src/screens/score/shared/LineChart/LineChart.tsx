import { Fragment, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Line, Path, Polyline, Text as SvgText } from 'react-native-svg';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, ws } from '@/core/scale';

import { layoutChart, type ChartPoint } from './layoutChart';
import type { LineChartData } from './series';

interface LineChartProps {
  data: LineChartData;
  /** Called with the index of a tapped point. */
  setCurIndex?: (index: number) => void;
  /** What is shown beside the marked point. */
  renderTooltip: (point: ChartPoint) => ReactNode;
}

const HEIGHT = ws(210);
const TOUCH_SIZE = 44;
/** With less room than this at its right, a point has its tooltip at the left. */
const TOOLTIP_ROOM = 136;
const SERIES_COLOR = '#9A8E79';
const grid = { stroke: '#594E43', strokeWidth: ws(0.33) };
const axisText = { fill: '#AA9770', fontSize: ws(10), fontFamily: FONT_FAMILY };

function diamond({ x, y }: ChartPoint, side: number) {
  const r = side / Math.SQRT2;
  return `M${x},${y - r}l${r},${r}l${-r},${r}l${-r},${-r}z`;
}

/** One series. Its last point is marked until another is tapped; a tap beside the points clears the mark. */
export function LineChart({ data, setCurIndex, renderTooltip }: LineChartProps) {
  const width = useWindowDimensions().width - 2 * styleConfig.$appPaddingX - ws(15);
  const { points, labelled, gridLines, axisTextX, left, top, bottom, step } = layoutChart(
    data,
    width,
    HEIGHT,
  );

  const series = JSON.stringify(data);
  const [mark, setMark] = useState({ series, index: data.length - 1 });
  if (mark.series !== series) setMark({ series, index: data.length - 1 });
  const marked: ChartPoint | undefined = points[mark.index];
  const touchWidth = Math.min(step, TOUCH_SIZE);

  return (
    <View style={{ width, height: HEIGHT }}>
      <Svg width={width} height={HEIGHT} aria-hidden>
        <Line x1={left} x2={left} y1={top} y2={bottom} {...grid} />
        {gridLines.map(({ y, text }) => (
          <Fragment key={y}>
            <Line x1={left} x2={width} y1={y} y2={y} {...grid} />
            <SvgText x={axisTextX} y={y + ws(3)} {...axisText}>
              {text}
            </SvgText>
          </Fragment>
        ))}
        {labelled.map(({ x, label }) => (
          <SvgText key={x} x={x} y={HEIGHT - ws(8)} textAnchor="middle" {...axisText}>
            {label}
          </SvgText>
        ))}
        {points.length > 0 && (
          <>
            <Polyline
              points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
              fill="none"
              stroke={SERIES_COLOR}
              strokeWidth={ws(0.67)}
            />
            <Path d={points.map((point) => diamond(point, 6)).join('')} fill={SERIES_COLOR} />
          </>
        )}
        {marked && <Path d={diamond(marked, 4)} fill="#f5c17a" stroke="#fdf394" strokeWidth={2} />}
      </Svg>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => setMark({ series, index: -1 })}
        style={StyleSheet.absoluteFill}
      />
      {points.map(({ x, y, label, value }, index) => (
        <Pressable
          key={x}
          role="button"
          aria-label={`${label}：${value}`}
          onPress={() => {
            setMark({ series, index });
            setCurIndex?.(index);
          }}
          style={[
            styles.point,
            { left: x - touchWidth / 2, top: y - TOUCH_SIZE / 2, width: touchWidth },
          ]}
        />
      ))}
      {points.length === 0 && (
        <Text.Secondary size={12} style={[styles.empty, { left }]}>
          暂无数据
        </Text.Secondary>
      )}
      {marked && (
        <View
          testID="chart-tooltip"
          style={[
            styles.tooltip,
            { top: marked.y - 10 },
            marked.x > width - TOOLTIP_ROOM
              ? { right: width - marked.x + 8 }
              : { left: marked.x + 10 },
          ]}
        >
          {renderTooltip(marked)}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  point: { position: 'absolute', height: TOUCH_SIZE },
  empty: { position: 'absolute', top: ws(46), right: 0, textAlign: 'center' },
  tooltip: { position: 'absolute', pointerEvents: 'none' },
});
