import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export const fieldFrame = {
  paddingHorizontal: ws(12),
  borderWidth: ws(0.5),
  borderColor: styleConfig.border.$thinColor,
  backgroundColor: styleConfig.background.$dark,
};

/** A framed one-line input for personal data, which the keyboard must neither correct nor capitalise. */
export function FormField(props: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
      {...props}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { ...fieldFrame, height: ws(44) } });
