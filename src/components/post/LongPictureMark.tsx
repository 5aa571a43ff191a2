import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

/** Marks a picture that is cropped here and whole in the viewer. */
export function LongPictureMark() {
  return (
    <View style={styles.tag}>
      <Text style={styles.label}>长图</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: ws(6),
    right: ws(6),
    paddingHorizontal: ws(4),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  label: { fontSize: ws(10), lineHeight: ws(15), color: '#fff' },
});
