import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { BusyRing } from '@/components/icons/BusyRing';
import { Text } from '@/components/Text';
import type { PictureFailure } from '@/core/pictureReview';
import { ws } from '@/core/scale';
import { usePictureSize, type PictureSize } from '@/hooks/usePictureSize';

import { ZoomArea } from './ZoomArea';

/** A phone can't lay out any height. */
const MAX_RATIO = 40;

const ratioOf = ({ width, height }: PictureSize) => height / width;

/** As wide as the window when it scrolls, else fitted to the page. */
function fit(picture: PictureSize, area: PictureSize, windowHeight: number): PictureSize {
  const height = Math.trunc(Math.min(ratioOf(picture), MAX_RATIO) * area.width);
  if (height > windowHeight || height <= area.height) return { width: area.width, height };
  return { width: (area.width * area.height) / height, height: area.height };
}

interface LongImageProps {
  url: string;
  /** In pixels, when known. */
  size?: PictureSize;
  area: PictureSize;
  onClose: () => void;
}

/** One page of the picture viewer. */
export function LongImage({ url, size: given, area, onClose }: LongImageProps) {
  const window = useWindowDimensions();
  // A post can claim any size for its picture.
  const size = usePictureSize(url, given && ratioOf(given) < MAX_RATIO ? given : undefined);
  const [isLoaded, setLoaded] = useState(false);
  const [failure, setFailure] = useState<PictureFailure>();

  const band = { width: area.width, height: ws(111) };
  const content = size && !failure ? fit(size, area, window.height) : band;
  const isLost = size === null || failure === 'ERROR';
  return (
    <ZoomArea
      area={area}
      content={content}
      onClose={onClose}
      style={
        (isLost || !!failure) && { justifyContent: 'flex-start', paddingTop: ws(window.height / 3) }
      }
    >
      {size && (
        <DFastImage
          source={{ uri: url }}
          resizeMode="contain"
          style={content.height > area.height ? StyleSheet.absoluteFill : styles.sharp}
          onLoad={() => {
            setLoaded(true);
            // A lost one is tried again; a notice in its place loads too.
            setFailure((known) => (known === 'ERROR' ? undefined : known));
          }}
          onError={setFailure}
        />
      )}
      <View style={styles.middle}>
        {isLost && <Text.Secondary>图片加载失败</Text.Secondary>}
        {!isLost && !isLoaded && !failure && <BusyRing />}
      </View>
    </ZoomArea>
  );
}

const styles = StyleSheet.create({
  /** A phone keeps only as many pixels as the view has. Twice as large and shrunk, it stays sharp when zoomed. */
  sharp: {
    position: 'absolute',
    top: '-50%',
    left: '-50%',
    width: '200%',
    height: '200%',
    transform: [{ scale: 0.5 }],
  },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
