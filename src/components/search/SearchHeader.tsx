import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { defaultImageBg } from '@/components/header/HeaderBar';
import { HeaderLeft } from '@/components/header/HeaderLeft';
import { SearchField, type SearchFieldProps } from '@/components/search/SearchField';
import { styleConfig } from '@/components/theme/styleConfig';
import { HEADER_HEIGHT, ws } from '@/core/scale';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

interface SearchHeaderProps extends Omit<SearchFieldProps, 'onChangeText' | 'onSubmitEditing'> {
  setValue: (text: string) => void;
  /** The keyboard's search key was pressed. */
  onSubmit?: () => void;
  showReturn?: boolean;
  /** Rendered after the field. */
  right?: ReactNode;
}

/** The header of every search: the field, the back button, and what the screen adds. */
export const SearchHeader = memo(function SearchHeader({
  setValue,
  onSubmit,
  showReturn = true,
  right,
  ...field
}: SearchHeaderProps) {
  const statusBarHeight = useStatusBarHeight();
  return (
    <View style={[styles.header, { height: HEADER_HEIGHT + statusBarHeight }]}>
      <DFastImage source={defaultImageBg} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View style={[styles.row, { marginTop: statusBarHeight + ws(4) }]}>
        {showReturn && <HeaderLeft />}
        <SearchField
          autoCapitalize="none"
          {...field}
          onChangeText={setValue}
          onSubmitEditing={() => onSubmit?.()}
        />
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
});
