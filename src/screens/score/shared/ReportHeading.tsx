import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { DTitleWithRectLine } from '@/components/decor/DTitleWithRectLine';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** The heading of a report's section, between two lines. */
export function ReportHeading({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  return (
    <DTitleWithRectLine style={[styles.row, style]}>
      <DHeading>{title}</DHeading>
    </DTitleWithRectLine>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: ws(12),
    marginTop: ws(18),
    marginBottom: ws(14),
    marginHorizontal: styleConfig.$appPaddingX,
  },
});
