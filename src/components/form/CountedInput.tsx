import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface CountedInputProps extends ComponentProps<typeof TextInput> {
  value: string;
  /** Shown, not enforced: the form refuses a longer text when it is sent. */
  limit: number;
  /** A shorter text is counted in red too. */
  minimum?: number;
  /** Default: UTF-16 units. */
  lengthOf?: (text: string) => number;
  boxStyle?: StyleProp<ViewStyle>;
  counterStyle?: StyleProp<TextStyle>;
}

/** A field with "length/limit": at its right, or with `multiline` in its lower right corner. */
export function CountedInput({
  limit,
  minimum = 0,
  lengthOf,
  boxStyle,
  counterStyle,
  style,
  ...field
}: CountedInputProps) {
  const length = lengthOf ? lengthOf(field.value) : field.value.length;
  const isRefused = length > limit || length < minimum;
  return (
    <View style={[!field.multiline && styles.row, boxStyle]}>
      <TextInput
        accessibilityLabel={field.placeholder}
        {...field}
        style={[field.multiline ? styles.lines : styles.line, style]}
      />
      <Text.Label style={[styles.counter, counterStyle]}>
        {isRefused ? (
          <Text style={[styles.counter, counterStyle, styles.refused]}>{length}</Text>
        ) : (
          length
        )}
        /{limit}
      </Text.Label>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  line: { flex: 1, alignSelf: 'stretch' },
  lines: { flexGrow: 1, flexShrink: 1, textAlignVertical: 'top' },
  counter: { fontSize: ws(12), textAlign: 'right' },
  refused: { color: styleConfig.color.$fail },
});
