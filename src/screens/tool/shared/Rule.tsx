import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { RuleLines } from '@/components/decor/RuleLines';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { listOf } from '@/core/listOf';
import type { RuleSection } from '@/core/records/rules';
import { ws } from '@/core/scale';

import { Card } from './Card';

export function Rule({ rules }: { rules?: RuleSection[] | null }) {
  return (
    <Card>
      <Text.Primary accessibilityRole="header" style={styles.title}>
        活动规则
      </Text.Primary>
      <Divider type="solid" height={ws(0.5)} backgroundColor={styleConfig.border.$thinColor} />
      {listOf(rules).map(({ title, desc }, place) => (
        <View key={place} style={styles.section}>
          {!!title && <Text textSize="s">{title}</Text>}
          <RuleLines lines={desc} textStyle={styles.line} />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  section: { gap: ws(4), paddingHorizontal: ws(2), paddingBottom: ws(4) },
  line: { fontSize: ws(12), lineHeight: ws(18), color: styleConfig.text.color.$secondary },
});
