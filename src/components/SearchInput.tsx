import { useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { CloseWithCircleIcon, SearchIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, ws } from '@/core/scale';

interface SearchInputProps extends Omit<TextInputProps, 'onChange' | 'value' | 'style'> {
  /** The text at first; the field holds its own from then on. */
  value?: string;
  onChange?: (text: string) => void;
  onSubmit?: (text: string) => void;
  /** Stands behind the field. */
  right?: ReactNode;
  inputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function SearchInput({
  value = '',
  onChange,
  onSubmit,
  right,
  inputStyle,
  style,
  ...inputProps
}: SearchInputProps) {
  const [text, setText] = useState(value);
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  return (
    <View style={[styles.row, style]}>
      <View style={styles.box}>
        <SearchIcon size={ws(21.33)} color="#8a7654" />
        <TextInput
          allowFontScaling={false}
          autoFocus
          enablesReturnKeyAutomatically
          placeholder="请输入搜索关键词"
          placeholderTextColor={styleConfig.searchText.$color}
          returnKeyLabel="搜索"
          returnKeyType="search"
          onSubmitEditing={({ nativeEvent }) => nativeEvent.text && onSubmit?.(nativeEvent.text)}
          {...inputProps}
          value={text}
          onChangeText={change}
          style={[styles.input, inputStyle]}
        />
        {text !== '' && (
          <Pressable
            aria-label="清空"
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => change('')}
          >
            <CloseWithCircleIcon size={ws(20)} color="#8a7654" />
          </Pressable>
        )}
      </View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(32),
    paddingHorizontal: ws(8),
    borderRadius: ws(30),
    borderWidth: 1,
    borderColor: styleConfig.searchText.$color,
    backgroundColor: '#13100E',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: ws(6),
    color: styleConfig.text.color.$default,
    fontFamily: FONT_FAMILY,
    fontSize: ws(14),
    // The browser's own focus ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
