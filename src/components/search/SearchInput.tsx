import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SearchField, type SearchFieldProps } from '@/components/search/SearchField';
import { ws } from '@/core/scale';

interface SearchInputProps extends Omit<SearchFieldProps, 'onChange' | 'value' | 'onChangeText'> {
  /** The initial text; the field is uncontrolled. */
  value?: string;
  onChange?: (text: string) => void;
  onSubmit?: (text: string) => void;
  /** Rendered after the field. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A search field for screens that search while the player types. */
export function SearchInput({
  value = '',
  onChange,
  onSubmit,
  right,
  style,
  ...field
}: SearchInputProps) {
  const [text, setText] = useState(value);
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  return (
    <View style={[styles.row, style]}>
      <SearchField
        onSubmitEditing={({ nativeEvent }) => nativeEvent.text && onSubmit?.(nativeEvent.text)}
        {...field}
        value={text}
        onChangeText={change}
        style={styles.field}
      />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { height: ws(32) },
});
