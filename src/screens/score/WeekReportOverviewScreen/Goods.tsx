import { StyleSheet, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { WeeklyIncomeItem } from '@/core/records/reports';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';

import { ReportHeading } from '../shared/ReportHeading';
import { BigFigure, Change } from './figures';

const TITLES: Record<number, string | undefined> = {
  1: '本周获得传奇装备数量',
  2: '本周获得套装装备数量',
  3: '本周获得普通宝石数量',
  4: '本周获得传奇宝石数量',
  5: '本周获得恐惧魔息数量',
};

/** What the role got this week. A kind of goods that the app doesn't know is left out. */
export function Goods({ items }: { items?: WeeklyIncomeItem[] | null }) {
  const known = items?.filter(({ goodsType }) => TITLES[goodsType]);
  if (!known?.length) return null;
  return (
    <>
      <ReportHeading title="物品收益" />
      <View style={styles.list}>
        {known.map(({ goodsType, num, periodOnPeriod }, index) => (
          <PatternBox key={index} patternSize={ws(40)} boxStyle={styles.card}>
            <DFastImage
              source={{ uri: getReportPictureUrl(`goods-${goodsType}`) }}
              style={styles.picture}
            />
            <View style={styles.column}>
              <Text size={16}>{TITLES[goodsType]}</Text>
              <BigFigure size={24}>{num ?? 0}</BigFigure>
              <Change pre={periodOnPeriod} />
            </View>
          </PatternBox>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: ws(12), marginHorizontal: styleConfig.$appPaddingX },
  card: { flexDirection: 'row', backgroundColor: '#221D18' },
  picture: { width: ws(100), height: ws(130) },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ws(4) },
});
