import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { dismissOnDrag } from '@/platform/dismissOnDrag';

/** The scrolling area of a step, under its heading. */
export function StepPage({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <ScrollView
      {...dismissOnDrag}
      // A text without buttons is scrolled by keyboard too.
      tabIndex={0}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <View style={styles.head}>
        <DHeading>{heading}</DHeading>
        <Divider type="diamondShort" style={styles.divider} />
      </View>
      {children}
    </ScrollView>
  );
}

export function Paragraphs({ texts }: { texts: string[] }) {
  return (
    <View style={styles.paragraphs}>
      {texts.map((text) => (
        <Text key={text} style={styles.paragraph}>
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: ws(18), padding: styleConfig.$appPaddingX, paddingBottom: ws(34) },
  head: { alignItems: 'center', gap: ws(10), marginTop: ws(6) },
  divider: { width: ws(152.67) },
  paragraphs: { gap: ws(8) },
  paragraph: { lineHeight: ws(22) },
});
