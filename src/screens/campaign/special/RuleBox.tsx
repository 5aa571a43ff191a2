import { StyleSheet, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { PatternBox } from '@/components/decor/PatternBox';
import { RuleLines } from '@/components/decor/RuleLines';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { listOf } from '@/core/listOf';
import type { RuleSection } from '@/core/records/rules';
import { ws } from '@/core/scale';

const LABEL_HEIGHT = ws(27);

/** An event's rules; nothing when it has none. */
export function RuleBox({ rules, title }: { rules?: RuleSection[]; title?: string }) {
  const sections = listOf(rules);
  if (!sections.length) return null;
  return (
    <View style={[styles.frame, !!title && styles.labelled]}>
      <PatternBox boxStyle={styles.box}>
        {sections.map((section, place) => (
          <View key={place} style={styles.section}>
            {!!section.title && <Text>{section.title}</Text>}
            <RuleLines lines={section.desc} textStyle={styles.line} />
          </View>
        ))}
      </PatternBox>
      {!!title && (
        <View style={styles.label}>
          <DFastImage
            source={campaignImages['specailTopic/rule-label'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text.Primary accessibilityRole="header" numberOfLines={1} textAlign="center">
            {title}
          </Text.Primary>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: styleConfig.$appPaddingX, marginBottom: ws(18) },
  labelled: { paddingTop: LABEL_HEIGHT / 2 },
  box: { gap: ws(10), paddingTop: ws(22), paddingBottom: ws(18), paddingHorizontal: ws(18) },
  section: { gap: ws(4) },
  line: { fontSize: ws(12), color: styleConfig.text.color.$secondary },
  label: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    justifyContent: 'center',
    minWidth: ws(140),
    maxWidth: '80%',
    height: LABEL_HEIGHT,
    paddingHorizontal: ws(24),
  },
});
