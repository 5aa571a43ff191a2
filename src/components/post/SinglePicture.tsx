import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { LongPictureMark } from '@/components/post/LongPictureMark';
import { fitPicture, isLongPicture, singlePictureBox } from '@/components/post/mediaSize';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineMedia } from '@/core/records/social';

interface SinglePictureProps {
  media: TimelineMedia;
  onPress: () => void;
}

/** A post's only picture, whole. */
export function SinglePicture({ media, onPress }: SinglePictureProps) {
  const window = useWindowDimensions();
  const box = singlePictureBox(media, window);
  const isLong = isLongPicture(media, window);
  const whole = isLong ? box : fitPicture(media, box);
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel="查看图片"
      onPress={onPress}
      style={[styles.box, box, whole === box && styles.ground]}
    >
      {!!media.url && (
        <DFastImage
          source={{ uri: media.url }}
          resizeMode="contain"
          // The line follows the picture, not the room around it.
          style={[styles.picture, whole, frameLine]}
        />
      )}
      {isLong && <LongPictureMark />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', justifyContent: 'center' },
  ground: { backgroundColor: styleConfig.background.$dark },
  picture: { maxWidth: '100%' },
});
