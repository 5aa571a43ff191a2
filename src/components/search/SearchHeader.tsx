import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { defaultImageBg } from '@/components/HeaderBar';
import { HeaderLeft } from '@/components/HeaderLeft';
import { CloseWithCircleIcon, SearchIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, HEADER_HEIGHT, ws } from '@/core/scale';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

interface SearchHeaderProps extends Omit<TextInputProps, 'value' | 'onSubmitEditing'> {
  value: string;
  setValue: (text: string) => void;
  /** The keyboard's search key was pressed. */
  onSubmit?: () => void;
  showReturn?: boolean;
  /** Takes the place of the magnifier. */
  icon?: ReactNode;
  /** Stands behind the field. */
  right?: ReactNode;
}

const ICON_COLOR = '#8a7654';

/** The header of every search: the field, the way back, and what the screen adds. */
export const SearchHeader = memo(function SearchHeader({
  value,
  setValue,
  onSubmit,
  showReturn = true,
  icon = <SearchIcon size={ws(21.33)} color={ICON_COLOR} />,
  right,
  ...inputProps
}: SearchHeaderProps) {
  const statusBarHeight = useStatusBarHeight();
  return (
    <View style={[styles.header, { height: HEADER_HEIGHT + statusBarHeight }]}>
      <DFastImage source={defaultImageBg} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View style={[styles.row, { marginTop: statusBarHeight + ws(4) }]}>
        {showReturn && <HeaderLeft />}
        <View style={styles.box}>
          {icon}
          <TextInput
            allowFontScaling={false}
            autoCapitalize="none"
            autoFocus
            enablesReturnKeyAutomatically
            placeholder="请输入搜索关键词"
            placeholderTextColor={styleConfig.searchText.$color}
            returnKeyLabel="搜索"
            returnKeyType="search"
            onChangeText={setValue}
            onSubmitEditing={() => onSubmit?.()}
            {...inputProps}
            value={value}
            style={[styles.input, inputProps.style]}
          />
          {value !== '' && (
            <Pressable
              aria-label="清空"
              accessibilityRole="button"
              hitSlop={12}
              onPress={() => setValue('')}
            >
              <CloseWithCircleIcon size={ws(20)} color={ICON_COLOR} />
            </Pressable>
          )}
        </View>
        {right}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { zIndex: 1, borderBottomWidth: ws(0.67), borderBottomColor: '#463F35' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(36),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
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
