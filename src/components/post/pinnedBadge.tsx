import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { clearText } from '@/components/theme/atoms';
import { ws } from '@/core/scale';

/** Begins the text of a pinned post. A browser collapses ordinary spaces. */
export const PINNED = '置顶\u00a0\u00a0\u00a0\u00a0';

/** The same word, invisible: it keeps room for the badge and is read aloud. */
export const PinnedWord = () => <Text style={styles.word}>{PINNED}</Text>;

/** Lies over the start of the text. */
export const PinnedBadge = () => (
  <DFastImage
    source={images['article/bg_top_2'].source}
    resizeMode="stretch"
    style={styles.badge}
  />
);

const styles = StyleSheet.create({
  word: { color: clearText },
  badge: { position: 'absolute', left: 0, top: ws(1), width: ws(36), height: ws(16) },
});
