import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SvgComponent } from '@/components/DetailVideo/SvgComponent';
import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { renditionOf } from '@/components/post/mediaSize';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';

interface ArticlePictureProps {
  media?: TimelineMedia;
  /** Overrides the media's own URL. */
  url?: string;
  /** Width on the highest-density screens; a wider picture is fetched smaller. */
  pixels: number;
  isVideo?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A picture that fills its box. */
export function ArticlePicture({
  media,
  url = media?.url ?? '',
  pixels,
  isVideo,
  style,
}: ArticlePictureProps) {
  if (!media) return <View style={style} />;
  const uri = renditionOf(media, pixels, url);
  return (
    <View style={[styles.box, style]}>
      <DFastImage
        source={{ uri }}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, frameLine]}
      />
      {isVideo && (
        <View style={styles.video}>
          <SvgComponent width={ws(58)} height={ws(48)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: styleConfig.background.$dark },
  video: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
