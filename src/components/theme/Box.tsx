import { View, type ViewProps } from 'react-native';

import { splitStyleProps, type StyleProps } from './styleProps';

/** A view that takes margins, paddings and sizes by their short names. */
export function Box({ style, ...props }: ViewProps & StyleProps) {
  const [shortStyle, rest] = splitStyleProps(props);
  return <View {...rest} style={[shortStyle, style]} />;
}
