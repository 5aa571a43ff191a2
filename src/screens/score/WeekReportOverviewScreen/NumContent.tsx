import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { reportImages } from '@/assets/reportImages';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { WeeklyNumericReport } from '@/core/records/reports';
import { ws } from '@/core/scale';

import { ChartTabs } from '../shared/LineChart/ChartTabs';
import { CompareLine } from '../shared/LineChart/CompareLine';
import { LineChart } from '../shared/LineChart/LineChart';
import { formatDay, toChartData } from '../shared/LineChart/series';
import { Plate } from './Plate';

interface NumContentProps {
  data?: WeeklyNumericReport | null;
  /** Only the two values, without the chart. */
  shareView?: boolean;
}

const NAMES = { offenseRating: '战斗等级', resonance: '共鸣度' };

/** Battle level and resonance, today and day by day. */
export function NumContent({ data, shareView }: NumContentProps) {
  const [series, setSeries] = useState<keyof typeof NAMES>('offenseRating');
  const [curIndex, setCurIndex] = useState(-1);
  const lineData = toChartData(data?.[series]?.days, ({ start }) => formatDay(start, 'M/D'));

  return (
    <View style={styles.block}>
      <ChartTabs
        tabs={['offenseRating', 'resonance']}
        chosen={series}
        onChoose={setSeries}
        renderTab={(tab) => (
          <>
            <Text.Main size={12}>{NAMES[tab]}</Text.Main>
            <Text size={20}>{data?.[tab]?.value ?? 0}</Text>
          </>
        )}
      />
      {!shareView && (
        <View style={styles.chart}>
          <CompareLine label="相比前日" data={lineData} index={curIndex} />
          <LineChart
            data={lineData}
            setCurIndex={setCurIndex}
            renderTooltip={({ label, value }) => (
              <>
                <Plate picture={reportImages['achievement/report/ratar-tip-bg']}>
                  <Text.Black size={12}>
                    {NAMES[series]}:{value}
                  </Text.Black>
                </Plate>
                <Plate picture={reportImages['achievement/report/ratar-dt']}>
                  <Text size={10} color="#988e7b">
                    {label}
                  </Text>
                </Plate>
              </>
            )}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: ws(12), marginHorizontal: styleConfig.$appPaddingX },
  chart: { paddingBottom: ws(4), backgroundColor: '#221D18' },
});
