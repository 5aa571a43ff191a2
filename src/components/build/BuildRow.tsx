import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { contained } from '@/platform/containment';

/** The margins of a build's card in a list. */
export const BuildRow = ({ children }: { children: ReactNode }) => (
  <View testID="build" style={styles.row}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { ...contained, paddingTop: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
});
