import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { ChartTabs } from '../shared/LineChart/ChartTabs';
import { CompareLine } from '../shared/LineChart/CompareLine';
import type { ChartPoint } from '../shared/LineChart/layoutChart';
import { LineChart } from '../shared/LineChart/LineChart';
import { Dimension, type LineChartData } from '../shared/LineChart/series';
import { ReportHeading } from '../shared/ReportHeading';

interface GemContentProps {
  title: string;
  dimension: Dimension;
  setDimension?: (dimension: Dimension) => void;
  lineData: LineChartData;
  curIndex: number;
  setCurIndex?: (index: number) => void;
  /** A further line of small print. */
  note?: string;
}

const PERIODS = {
  [Dimension.Day]: { name: '每日', compare: '相比前日' },
  [Dimension.Week]: { name: '每周', compare: '相比上周' },
  [Dimension.Month]: { name: '每月', compare: '相比上月' },
};

/** Gem drops by day, week or month. */
export function GemContent({
  title,
  dimension,
  setDimension,
  lineData,
  curIndex,
  setCurIndex,
  note,
}: GemContentProps) {
  return (
    <>
      <ReportHeading title={title} />
      <View style={styles.block}>
        <ChartTabs
          tabs={Object.values(Dimension)}
          chosen={dimension}
          onChoose={setDimension}
          renderTab={(tab) => (
            <Text.Secondary style={tab === dimension && styles.chosen}>
              {PERIODS[tab].name}
            </Text.Secondary>
          )}
        />
        <View style={styles.chart}>
          <CompareLine label={PERIODS[dimension].compare} data={lineData} index={curIndex} />
          <LineChart data={lineData} setCurIndex={setCurIndex} renderTooltip={renderTooltip} />
        </View>
        <Text style={styles.note} size={11}>
          数据显示可能存在几分钟延迟
        </Text>
        {!!note && (
          <Text style={styles.note} size={11}>
            {note}
          </Text>
        )}
      </View>
    </>
  );
}

const renderTooltip = ({ label, value }: ChartPoint) => (
  <View style={styles.frame}>
    <View style={styles.tooltip}>
      <Text.Black size={10}>{label}</Text.Black>
      <Text.Black size={12} numberOfLines={1}>
        掉落数量：{value}个
      </Text.Black>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { marginHorizontal: styleConfig.$appPaddingX },
  chosen: { color: styleConfig.tabBar.$activeColor },
  chart: { marginBottom: ws(6), paddingBottom: ws(4), backgroundColor: '#221D18' },
  note: { marginTop: ws(4), textAlign: 'center', color: '#766C64' },
  frame: { padding: 1, backgroundColor: '#AF9F82' },
  tooltip: {
    minWidth: 136,
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderWidth: ws(0.33),
    borderColor: '#896C4F',
  },
});
