import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { LongPictureMark } from '@/components/post/LongPictureMark';
import { fitPicture, isLongPicture, singlePictureBox } from '@/components/post/mediaSize';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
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
    <View style={[styles.box, box]}>
      {/* A press on the room beside the picture opens the post. */}
      <Touchable aria-label="查看图片" onPress={onPress} style={[styles.ground, whole]}>
        {!!media.url && (
          <DFastImage source={{ uri: media.url }} resizeMode="contain" style={styles.picture} />
        )}
        {isLong && <LongPictureMark />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', justifyContent: 'center' },
  ground: { maxWidth: '100%', backgroundColor: styleConfig.background.$dark },
  picture: { width: '100%', height: '100%', ...frameLine },
});
