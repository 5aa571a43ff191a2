import { useState } from 'react';

import { HeaderBar } from '@/components/header/HeaderBar';
import { ImagePreviewCarousel } from '@/components/ImagePreview/ImagePreviewCarousel';
import { ViewerFrame } from '@/components/ImagePreview/ViewerFrame';
import { Text } from '@/components/Text';
import { useRouteParams } from '@/hooks/useRouteParams';

/** Pictures over the whole screen, the pressed one first. */
export function ImagePreviewScreen() {
  const { pics = [], defaultIndex = 0 } = useRouteParams<'imagePreviewScreen'>();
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
