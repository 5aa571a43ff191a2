import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconProps } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface SocialListTitleProps {
  title: string;
  Icon?: ComponentType<IconProps>;
  color?: string;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function SocialListTitle({
  title,
  Icon,
  color = styleConfig.footerBar.$defaultColor,
  right,
  style,
}: SocialListTitleProps) {
  return (
    <View style={[styles.row, style]}>
      {Icon && <Icon size={ws(22)} color={color} />}
      <Text accessibilityRole="header" textSize="l" color={color} style={styles.title}>
        {title}
      </Text>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(39),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(4),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  title: { flex: 1 },
});
