import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { PatternBox } from '@/components/decor/PatternBox';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface CardProps {
  title?: string;
  /** Right after the title. */
  beside?: ReactNode;
  right?: ReactNode;
  children?: ReactNode;
}

/** The framed box of the welfare screens. Its content is 315 wide. */
export function Card({ title, beside, right, children }: CardProps) {
  return (
    <PatternBox boxStyle={styles.card}>
      {!!title && (
        <View style={styles.header}>
          <DHeading>{title}</DHeading>
          {beside}
          <View style={styles.right}>{right}</View>
        </View>
      )}
      {children}
    </PatternBox>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: ws(12),
    marginHorizontal: styleConfig.$appPaddingX,
    paddingHorizontal: ws(11.5),
    paddingTop: ws(11),
    paddingBottom: ws(12),
    gap: ws(8),
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: ws(10), paddingHorizontal: ws(2) },
  right: { marginLeft: 'auto' },
});
