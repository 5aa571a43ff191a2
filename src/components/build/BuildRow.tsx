import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadPost } from '@/components/post/BadPost';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** The margins of a build's card in a list. A card that can't be rendered leaves the others alone. */
export function BuildRow({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary fallback={<BadPost />}>
      <View testID="build" style={styles.row}>
        {children}
      </View>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
});
