import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { HeaderBar } from '@/components/HeaderBar';
import { ImagePreviewCarousel, type PreviewImage } from '@/components/ImagePreviewCarousel';
import { Text } from '@/components/Text';
import { ViewerFrame } from '@/components/ViewerFrame';

export interface ImagePreviewParams {
  pics?: PreviewImage[];
  defaultIndex?: number;
}

/** Pictures over the whole screen, the pressed one first. */
export function ImagePreviewScreen() {
  return (
    <ErrorBoundary>
      <Preview />
    </ErrorBoundary>
  );
}

function Preview() {
  const { pics = [], defaultIndex = 0 } = (useRoute().params ?? {}) as ImagePreviewParams;
  const [current, setCurrent] = useState(defaultIndex);
  return (
    <ViewerFrame isEmpty={!pics.length}>
      <HeaderBar
        title={
          <Text textSize="xl" color="#D8C9AC" accessibilityRole="header">
            {`${current + 1}/${pics.length}`}
          </Text>
        }
      />
      <ImagePreviewCarousel data={pics} defaultIndex={defaultIndex} onChange={setCurrent} />
    </ViewerFrame>
  );
}
