import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

import { indicatorList } from './tables';

interface ListItemProps {
  type?: keyof typeof indicatorList;
  isActive?: boolean;
  /** URL of a picture that replaces the indicator. */
  uri?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

/** A row of an attribute list, behind a mark that shows whether it is in force. */
export function ListItem({
  type = 'default',
  isActive,
  uri,
  style,
  iconStyle,
  children,
}: ListItemProps) {
  const indicator = indicatorList[type][isActive ? 'active' : 'inactive'];
  return (
    <View style={[styles.row, style]}>
      <DFastImage
        source={uri ? { uri } : indicator}
        accessibilityLabel={isActive ? undefined : '未激活'}
        style={[styles.icon, iconStyle]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', minHeight: ws(18), paddingLeft: ws(20) },
  icon: { position: 'absolute', top: ws(1), left: 0, width: ws(16), height: ws(16) },
});
