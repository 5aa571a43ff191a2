import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';

/** The hollow-cornered line around a chip; the parent sets the width. */
export function ChipFrame({ height }: { height: number }) {
  const end = { width: height, height };
  return (
    <>
      <DFastImage
        source={images['community/topic-tag-m'].source}
        resizeMode="stretch"
        style={[styles.part, styles.left, styles.right, { height }]}
      />
      <DFastImage
        source={images['community/topic-tag-l'].source}
        resizeMode="contain"
        style={[styles.part, styles.left, end]}
      />
      <DFastImage
        source={images['community/topic-tag-r'].source}
        resizeMode="contain"
        style={[styles.part, styles.right, end]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  part: { position: 'absolute', top: 0 },
  left: { left: 0 },
  right: { right: 0 },
});
