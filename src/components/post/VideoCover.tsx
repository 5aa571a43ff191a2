import { StyleSheet, View } from 'react-native';

import { SvgComponent } from '@/components/DetailVideo/SvgComponent';
import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { renditionOf } from '@/components/post/mediaSize';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';

/** Pixels of the cover on the highest-density screens. */
const COVER_PIXELS = 1017;

/** The cover of a post's video. A press on it opens the post. */
export function VideoCover({ media }: { media: TimelineMedia }) {
  const url = media.extra?.videoCover ?? '';
  const uri = renditionOf(media, COVER_PIXELS, url);
  return (
    <View style={styles.box}>
      {!!url && <DFastImage source={{ uri }} resizeMode="cover" style={styles.cover} />}
      <View>
        <SvgComponent width={ws(50)} height={ws(50)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: ws(164),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$dark,
  },
  cover: { position: 'absolute', width: ws(340), maxWidth: '100%', height: ws(164), ...frameLine },
});
