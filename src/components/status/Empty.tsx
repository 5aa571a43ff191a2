import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage, type ImageSource } from '@/components/DFastImage';
import type { IconProps } from '@/components/icons/Icon';
import { EmptyIcon } from '@/components/icons/placeholders';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface EmptyProps {
  description?: string;
  Icon?: ComponentType<IconProps>;
  /** Rendered in place of the icon. */
  image?: ImageSource;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const { $label } = styleConfig.text.color;

/** The empty state of a list or a page. */
export function Empty({
  description,
  Icon = EmptyIcon,
  image,
  imageStyle,
  children,
  style,
}: EmptyProps) {
  return (
    <View style={[styles.block, style]}>
      {image ? (
        <DFastImage source={image} resizeMode="contain" style={[styles.image, imageStyle]} />
      ) : (
        <Icon size={ws(70)} color={$label} />
      )}
      <Text style={styles.description}>{description}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    marginVertical: ws(40),
    paddingHorizontal: 2 * styleConfig.$appPaddingX,
  },
  image: { width: ws(80) },
  description: { marginTop: ws(8), textAlign: 'center', color: $label },
});
