import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { DFastImage } from '@/components/DFastImage';
import { log } from '@/core/log';
import { DEFAULT_OPEN_SCREEN_IMAGE_URL } from '@/core/settings';

/** From this height-to-width ratio on, the picture is stretched to the screen. */
const STRETCH_FROM_RATIO = 1.5;

interface OpenScreenPictureProps {
  /** Fades in over the app's own picture once it has loaded. */
  uri?: string;
  /** How the picture fits a screen that is wider than a phone's. */
  fitOnWideScreen: 'cover' | 'contain';
  onLoadEnd?: () => void;
}

/** The picture that fills the screen while the app starts. */
export function OpenScreenPicture({ uri, fitOnWideScreen, onLoadEnd }: OpenScreenPictureProps) {
  const { width, height } = useWindowDimensions();
  const isWide = height / width < STRETCH_FROM_RATIO;
  const [isLoaded, setIsLoaded] = useState(false);
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const picture = {
    resizeMode: isWide ? fitOnWideScreen : 'stretch',
    style: StyleSheet.absoluteFill,
    onLoadEnd,
    onError: () => log.error('开屏图片加载失败'),
  } as const;
  return (
    <>
      {/* A picture that leaves edges free would show this one there. */}
      {!(isLoaded && isWide) && (
        <DFastImage {...picture} source={{ uri: DEFAULT_OPEN_SCREEN_IMAGE_URL }} />
      )}
      {!!uri && (
        <Animated.View style={[StyleSheet.absoluteFill, fading]}>
          <DFastImage
            {...picture}
            source={{ uri }}
            onLoad={() => {
              setIsLoaded(true);
              opacity.set(withTiming(1, { duration: 240 }));
            }}
          />
        </Animated.View>
      )}
    </>
  );
}
