import { useHeaderHeight } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';

import { isAndroid } from '@/platform/platformName';

/** Android lays out a screen's content under a transparent header; this moves it below. */
export function useApplyHeaderWorkaround(
  setOptions: (options: NativeStackNavigationOptions) => void,
) {
  const headerHeight = useHeaderHeight();

  useLayoutEffect(() => {
    if (!isAndroid) return;
    setOptions({
      headerTransparent: true,
      headerStyle: { backgroundColor: 'white' },
      // Without a header the stack's own content style applies.
      ...(headerHeight > 0 && { contentStyle: { paddingTop: headerHeight } }),
    });
  }, [headerHeight, setOptions]);
}
