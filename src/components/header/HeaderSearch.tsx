import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { DrawerTrigger } from '@/components/header/DrawerTrigger';
import { defaultImageBg } from '@/components/header/HeaderBar';
import { Mailbox } from '@/components/header/Mailbox';
import { SearchIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { HEADER_HANG, HEADER_HEIGHT, ws } from '@/core/scale';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

interface HeaderSearchProps {
  /** Opens the search; the field itself is not editable. */
  onPress?: () => void;
  hasBg?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  backgroundImageSource?: ImageSource;
  placeholder?: string;
}

/** The header of the home tabs: drawer, search entry, mailbox. */
export function HeaderSearch({
  onPress,
  hasBg,
  wrapperStyle,
  backgroundImageSource = defaultImageBg,
  placeholder = '请输入搜索关键词',
}: HeaderSearchProps) {
  const statusBarHeight = useStatusBarHeight();
  return (
    <View
      style={[
        { height: HEADER_HEIGHT + (statusBarHeight || HEADER_HANG), paddingTop: statusBarHeight },
        wrapperStyle,
      ]}
    >
      {hasBg && (
        <DFastImage
          source={backgroundImageSource}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.row}>
        <DrawerTrigger />
        <Touchable
          accessibilityRole="search"
          aria-label={placeholder}
          hitSlop={8}
          onPress={onPress}
          style={styles.entry}
        >
          <SearchIcon size={ws(21.33)} color="#8a7654" />
          <Text numberOfLines={1} style={styles.placeholder}>
            {placeholder}
          </Text>
        </Touchable>
        <Mailbox />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    marginLeft: ws(17),
    height: ws(28.33),
    paddingHorizontal: ws(8),
    borderRadius: ws(30),
    borderWidth: 1,
    borderColor: styleConfig.searchText.$color,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  placeholder: { flex: 1, color: styleConfig.searchText.$color, fontSize: ws(14) },
});
