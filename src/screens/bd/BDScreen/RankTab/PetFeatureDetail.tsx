import { ScrollView, StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { FeatureIcon } from '../../rank/FeatureIcon';

interface PetFeatureDetailProps {
  detail: { id?: string | number; icon?: string; name?: string; desc?: string };
}

/** What a pet feature does. The card keeps its size; a long text scrolls. */
export function PetFeatureDetail({ detail: { id, icon, name = '', desc } }: PetFeatureDetailProps) {
  return (
    <PatternBox boxStyle={styles.card}>
      <Text.Main accessibilityRole="header" textSize="xl" style={styles.title}>
        特性说明
      </Text.Main>
      <Divider type="gradientDark" />
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.line}>
          <FeatureIcon id={id} icon={icon} size={32} />
          <Text>{`[${name}]`}</Text>
        </View>
        <Text.Secondary size={12} style={styles.desc}>
          {desc}
        </Text.Secondary>
      </ScrollView>
    </PatternBox>
  );
}

const styles = StyleSheet.create({
  card: { width: ws(300), height: ws(142) },
  title: { lineHeight: ws(44), textAlign: 'center' },
  body: { gap: ws(6), paddingVertical: ws(10), paddingHorizontal: ws(18) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ws(6) },
  desc: { lineHeight: ws(17) },
});
