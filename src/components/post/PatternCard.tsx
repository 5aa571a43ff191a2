import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface PatternCardProps {
  title: string;
  /** Rendered to the right of the title. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card of a game event attached to a post. */
export function PatternCard({ title, right, style, children }: PatternCardProps) {
  return (
    <PatternBox boxStyle={[styles.card, style]} patternSize={ws(24)}>
      <View style={styles.head}>
        <Text.Main style={styles.title}>{title}</Text.Main>
        {right}
      </View>
      {children}
    </PatternBox>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: styleConfig.$appPaddingX,
    marginBottom: ws(10),
    paddingVertical: ws(11),
    paddingHorizontal: ws(14),
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    paddingBottom: ws(8),
    marginBottom: ws(10),
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
  },
  title: { fontSize: ws(13) },
});
