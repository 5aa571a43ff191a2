import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';

const color = styleConfig.icon.$defaultColor;

/** Pull to refresh, for the `refreshControl` of any scroll view. */
export function RefreshControl(props: RefreshControlProps) {
  return (
    <NativeRefreshControl
      tintColor={color}
      colors={[color]}
      progressBackgroundColor={styleConfig.background.$dark}
      {...props}
    />
  );
}
