import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { REFRESH_HEIGHT } from '@/core/scale';
import { SmartRefreshHeaderNative, SmartRefreshView } from '@/platform/refreshViews';

import type { PullToRefreshProps } from './pullToRefresh.types';
import { RefreshAnimation } from './RefreshAnimation';
import { useRefreshProgress } from './useRefreshProgress';

const AT_REST = 0;
const REFRESHING = 2;
const LOOP_DELAY_MS = 200;

/** The list renders it inside itself, ahead of its rows. */
export function PullToRefreshIOS({
  refreshing,
  onRefresh,
  height = REFRESH_HEIGHT,
  source,
  headerStyle,
  lottieStyle,
  children,
}: PullToRefreshProps) {
  const { progress, pull, loop, rest } = useRefreshProgress();
  const state = useRef(AT_REST);
  return (
    <SmartRefreshView
      style={styles.overlay}
      refreshing={refreshing}
      onChangeState={({ nativeEvent }) => {
        state.current = nativeEvent.state;
        if (nativeEvent.state === AT_REST) rest();
        if (nativeEvent.state !== REFRESHING) return;
        loop(LOOP_DELAY_MS);
        onRefresh?.();
      }}
      onChangeOffset={({ nativeEvent }) => {
        if (state.current !== REFRESHING) pull(nativeEvent.offset, height);
      }}
    >
      <SmartRefreshHeaderNative>
        <View style={[styles.header, { height }, headerStyle]}>
          <View style={lottieStyle}>
            <RefreshAnimation source={source} height={REFRESH_HEIGHT} progress={progress} />
          </View>
        </View>
      </SmartRefreshHeaderNative>
      {children}
    </SmartRefreshView>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0 },
  header: { alignItems: 'center', justifyContent: 'center' },
});
