import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components/EquipmentDetail/Title';
import { Text } from '@/components/Text';
import { numFormat } from '@/core/format/number';
import { ws } from '@/core/scale';

import { BigFigure, Change } from './figures';

export type Figure = [name: string, num: number | string | null | undefined];

interface NumItemProps {
  dtList: Figure[];
  after?: ReactNode;
}

/** A strip of named figures, each in full digits. */
export function NumItem({ dtList, after }: NumItemProps) {
  const digits = dtList.map(([, num]) => num ?? 0).join('').length;
  // Long damage totals shrink until the row fits.
  const size = Math.min(18, Math.floor(450 / digits));
  return (
    <View style={styles.strip}>
      <View style={styles.figures}>
        {dtList.map(([name, num]) => (
          <View key={name} style={styles.figure}>
            <Text size={size}>{num ?? 0}</Text>
            <Text.Main size={11}>{name}</Text.Main>
          </View>
        ))}
      </View>
      {after}
    </View>
  );
}

interface ExploreItemProps extends NumItemProps {
  title: string;
  play?: { playTimes?: number; periodOnPeriod?: number } | null;
}

/** How often one kind of play was played this week, with its figures. */
export function ExploreItem({ title, play, ...strip }: ExploreItemProps) {
  return (
    <>
      <Title title={title} />
      <View style={styles.total}>
        <BigFigure size={26}>{numFormat(play?.playTimes ?? 0)}</BigFigure>
        <Change pre={play?.periodOnPeriod} stacked />
      </View>
      <NumItem {...strip} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: '#1a1713' },
  figures: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: ws(12) },
  figure: { flexGrow: 1, alignItems: 'center', gap: ws(2) },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(14),
    marginBottom: ws(10),
  },
});
