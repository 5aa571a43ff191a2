import { StyleSheet } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { contestPictureHeight } from '@/components/post/mediaSize';
import { Touchable } from '@/components/Touchable';
import type { TimelineMedia } from '@/core/records/social';

interface ContestPictureProps {
  media: TimelineMedia;
  onPress: () => void;
}

/** The picture of a contest entry, as wide as the post. */
export function ContestPicture({ media, onPress }: ContestPictureProps) {
  return (
    <Touchable
      aria-label="查看图片"
      onPress={onPress}
      style={{ height: contestPictureHeight(media) }}
    >
      {!!media.url && (
        <DFastImage source={{ uri: media.url }} resizeMode="cover" style={styles.picture} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%', ...frameLine } });
