import { StyleSheet, View } from 'react-native';

import { DetailVideo } from '@/components/DetailVideo/DetailVideo';
import { SvgComponent } from '@/components/DetailVideo/SvgComponent';
import { useVideo } from '@/components/DetailVideo/useVideo';
import { ws } from '@/core/scale';
import { DEFAULT_OPEN_SCREEN_IMAGE_URL } from '@/core/settings';

import { Sample, Samples } from '../Samples';

const files = DEFAULT_OPEN_SCREEN_IMAGE_URL.replace(/\/img\/.*/, '/files');

export function VideoPlayerPage() {
  const { videoHeight } = useVideo();
  return (
    <>
      <View style={{ height: videoHeight }} />
      <Samples>
        <Sample label="SvgComponent" row>
          <SvgComponent width={ws(50)} height={ws(50)} />
          <SvgComponent width={58} height={48} />
          <SvgComponent width={ws(112)} height={ws(112)} />
        </Sample>
      </Samples>
      <View style={[StyleSheet.absoluteFill, { zIndex: 2, pointerEvents: 'box-none' }]}>
        <DetailVideo videoUri={`${files}/ember-march.mp4`} poster={`${files}/ember-march.jpg`} />
      </View>
    </>
  );
}
