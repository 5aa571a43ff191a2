import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { listOf } from '@/core/listOf';
import { ws } from '@/core/scale';

interface RuleLinesProps {
  lines?: readonly string[] | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Rules numbered "1. ", "2. " and so on. */
export function RuleLines({ lines, style, textStyle }: RuleLinesProps) {
  const texts = listOf(lines);
  if (!texts.length) return null;
  return (
    <View style={[styles.lines, style]}>
      {texts.map((line, place) => (
        <Text key={place} style={[styles.line, textStyle]}>
          {`${place + 1}. ${line}`}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: ws(4) },
  line: { lineHeight: ws(20) },
});
