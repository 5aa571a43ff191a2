import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PagingCarousel } from '@/components/Carousel/PagingCarousel';
import { LongImage } from '@/components/ImagePreview/LongImage';
import { styleConfig } from '@/components/theme/styleConfig';
import type { PreviewImage } from '@/core/routeParams';
import { HEADER_HEIGHT } from '@/core/scale';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

interface ImagePreviewCarouselProps {
  data: readonly PreviewImage[];
  defaultIndex?: number;
  onChange?: (index: number) => void;
}

/** Pictures side by side, below a screen's header. A press on one leaves the screen. */
export function ImagePreviewCarousel({ data, defaultIndex, onChange }: ImagePreviewCarouselProps) {
  const window = useWindowDimensions();
  const statusBarHeight = useStatusBarHeight();
  const { navigationGoBack } = useNavigationGoBack();
  const area = { width: window.width, height: window.height - statusBarHeight - HEADER_HEIGHT };

  return (
    <View style={styles.ground}>
      <PagingCarousel
        data={data}
        // An article may show a picture twice.
        keyOf={({ url }, index) =>
          data.findIndex((other) => other.url === url) === index ? url : `${url}-${index}`
        }
        {...area}
        defaultIndex={defaultIndex}
        // Zooming and scrolling inside a page come first.
        threshold={30}
        onChange={onChange}
        renderItem={({ url, extra }) => (
          <LongImage
            url={url}
            size={extra?.w ? { width: Number(extra.w), height: Number(extra.h) } : undefined}
            area={area}
            onClose={() => navigationGoBack()}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: styleConfig.background.$picture },
});
