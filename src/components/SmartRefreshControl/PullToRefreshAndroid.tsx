import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { REFRESH_HEIGHT } from '@/core/scale';
import { finishRefresh, SmartRefreshHeaderNative, SmartRefreshView } from '@/platform/refreshViews';

import type { PullToRefreshProps } from './pullToRefresh.types';
import { RefreshAnimation } from './RefreshAnimation';
import { useRefreshProgress } from './useRefreshProgress';

/** Wraps the list. */
export function PullToRefreshAndroid({
  refreshing,
  onRefresh,
  height = REFRESH_HEIGHT,
  headerStyle,
  lottieStyle,
  children,
}: PullToRefreshProps) {
  const { progress, pull, loop, rest } = useRefreshProgress();
  const view = useRef<View>(null);
  useEffect(() => {
    if (!refreshing) finishRefresh(view.current);
  }, [refreshing]);

  return (
    <SmartRefreshView
      ref={view}
      style={styles.container}
      headerHeight={height}
      onSmartRefresh={onRefresh}
      onHeaderMoving={({ nativeEvent: { isDragging, offset, headerHeight } }) => {
        if (isDragging) pull(offset, headerHeight);
        else if (offset === 0) rest();
      }}
      onHeaderReleased={() => loop()}
    >
      <SmartRefreshHeaderNative style={[styles.header, { height }, headerStyle]}>
        <View style={lottieStyle}>
          <RefreshAnimation height={height} progress={progress} />
        </View>
      </SmartRefreshHeaderNative>
      {children}
    </SmartRefreshView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
