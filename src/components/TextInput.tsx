import type { ComponentPropsWithRef } from 'react';
// oxlint-disable-next-line no-restricted-imports -- The kit's own is made of it.
import { StyleSheet, TextInput as NativeTextInput } from 'react-native';

import { withoutFontPadding } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, ws } from '@/core/scale';

/** What a field's `ref` holds. */
export type TextInput = NativeTextInput;

const { $default, $inactive, $light } = styleConfig.text.color;

/** Every field of the app. The system's text size does not change it. */
export function TextInput({ style, ...props }: ComponentPropsWithRef<typeof NativeTextInput>) {
  return (
    <NativeTextInput
      placeholderTextColor={$inactive}
      selectionColor={$light}
      {...props}
      allowFontScaling={false}
      style={[styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    // A browser's field has a width of its own, which would overflow a row.
    minWidth: 0,
    padding: 0,
    color: $default,
    fontFamily: FONT_FAMILY,
    fontSize: ws(14),
    ...withoutFontPadding,
    // The browser's own focus ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
