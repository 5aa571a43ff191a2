import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';

interface ViewerFrameProps {
  /** With nothing to show, the screen renders nothing and closes. */
  isEmpty: boolean;
  children: ReactNode;
}

/** The dark background of a screen that shows pictures or a video. */
export function ViewerFrame({ isEmpty, children }: ViewerFrameProps) {
  const { navigationGoBack } = useNavigationGoBack();
  const leave = useEffectEvent(() => navigationGoBack());
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);
  return <View style={styles.screen}>{!isEmpty && children}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$picture },
});
