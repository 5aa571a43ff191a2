import { useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CloseWithCircleIcon, SearchIcon } from '@/components/icons/marks';
import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

export interface SearchFieldProps extends Omit<ComponentProps<typeof TextInput>, 'style' | 'ref'> {
  value: string;
  onChangeText: (text: string) => void;
  /** Replaces the magnifier. */
  icon?: ReactNode;
  inputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const ICON_COLOR = '#8a7654';

/** The round field of every search, with a button that empties it. */
export function SearchField({
  value,
  onChangeText,
  icon,
  inputStyle,
  style,
  ...inputProps
}: SearchFieldProps) {
  const input = useRef<TextInput>(null);
  const clear = () => {
    onChangeText('');
    input.current?.focus();
  };
  return (
    <View style={[styles.box, style]}>
      {icon ?? <SearchIcon size={ws(21.33)} color={ICON_COLOR} />}
      <TextInput
        ref={input}
        autoFocus
        enablesReturnKeyAutomatically
        placeholder="请输入搜索关键词"
        placeholderTextColor={styleConfig.searchText.$color}
        returnKeyLabel="搜索"
        returnKeyType="search"
        {...inputProps}
        value={value}
        onChangeText={onChangeText}
        style={[styles.input, inputStyle]}
      />
      {value !== '' && (
        <Touchable aria-label="清空" hitSlop={12} onPress={clear}>
          <CloseWithCircleIcon size={ws(20)} color={ICON_COLOR} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(28),
    paddingHorizontal: ws(8),
    borderRadius: ws(30),
    borderWidth: 1,
    borderColor: styleConfig.searchText.$color,
    backgroundColor: '#13100E',
  },
  input: { flex: 1, height: '100%', paddingHorizontal: ws(6) },
});
