import { StyleSheet, useWindowDimensions } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { log } from '@/core/log';
import { DEFAULT_OPEN_SCREEN_IMAGE_URL } from '@/core/settings';

/** From this height-to-width ratio on, the picture is stretched to the screen. */
const STRETCH_FROM_RATIO = 1.5;

interface OpenScreenPictureProps {
  uri?: string;
  /** How the picture fits a screen that is wider than a phone's. */
  fitOnWideScreen: 'cover' | 'contain';
  onLoadEnd?: () => void;
}

/** The picture that fills the screen while the app starts. */
export function OpenScreenPicture({
  uri = DEFAULT_OPEN_SCREEN_IMAGE_URL,
  fitOnWideScreen,
  onLoadEnd,
}: OpenScreenPictureProps) {
  const { width, height } = useWindowDimensions();
  return (
    <DFastImage
      source={{ uri }}
      resizeMode={height / width < STRETCH_FROM_RATIO ? fitOnWideScreen : 'stretch'}
      style={StyleSheet.absoluteFill}
      onLoadEnd={onLoadEnd}
      onError={() => log.error('开屏图片加载失败')}
    />
  );
}
