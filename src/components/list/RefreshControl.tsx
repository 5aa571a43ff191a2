import { useEffect, useState } from 'react';
import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';

const color = styleConfig.icon.$defaultColor;
/** How long a caller has to report that a pull started a refresh. */
const ANSWER_MS = 300;

/** Pull to refresh, for the `refreshControl` of any scroll view. */
export function RefreshControl({ refreshing, onRefresh, ...props }: RefreshControlProps) {
  // A query reports that it is fetching a moment late. The phone would end the pull and restart it, on iOS with a jump.
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && refreshing) setIsPulled(false);
  useEffect(() => {
    if (!isPulled) return;
    const timer = setTimeout(() => setIsPulled(false), ANSWER_MS);
    return () => clearTimeout(timer);
  }, [isPulled]);
  return (
    <NativeRefreshControl
      tintColor={color}
      colors={[color]}
      progressBackgroundColor={styleConfig.background.$dark}
      {...props}
      refreshing={refreshing || isPulled}
      onRefresh={() => {
        setIsPulled(true);
        onRefresh?.();
      }}
    />
  );
}
