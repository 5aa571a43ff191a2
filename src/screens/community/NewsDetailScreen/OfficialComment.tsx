import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { MoreLessTruncated } from '@/components/MoreLessTruncated';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** What the organisers say about a contest entry. */
export function OfficialComment({ comment }: { comment: string }) {
  return (
    <View style={styles.block}>
      <DFastImage source={images['community/official-comment'].source} style={styles.badge} />
      <MoreLessTruncated text={comment} linesToTruncate={3} withArrow style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginHorizontal: styleConfig.$appPaddingX,
    marginBottom: ws(10),
    padding: ws(12),
    gap: ws(8),
    backgroundColor: '#1E1813',
  },
  badge: { width: ws(57), height: ws(16) },
  text: { fontSize: ws(13), lineHeight: ws(20) },
});
