import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadPost } from '@/components/post/BadPost';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { contained } from '@/platform/containment';

interface BuildRowProps {
  /** The build's id. A new one clears the error of a recycled row. */
  id: string | number;
  children: ReactNode;
}

/** The margins of a build's card in a list. A card that can't be rendered leaves the others alone. */
export function BuildRow({ id, children }: BuildRowProps) {
  return (
    <ErrorBoundary fallback={<BadPost />} resetKey={id}>
      <View testID="build" style={styles.row}>
        {children}
      </View>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  row: { ...contained, paddingTop: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
});
