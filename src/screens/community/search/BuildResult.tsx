import { StyleSheet, View } from 'react-native';

import { BDItem } from '@/components/build/BDItem';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';

/** A shared build that a search has found. */
export function BuildResult({ item, keyword }: { item: TimelineItem; keyword: string }) {
  return (
    <View style={styles.row}>
      <BDItem item={item} keyword={keyword} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: ws(12), paddingHorizontal: styleConfig.$appPaddingX },
});
