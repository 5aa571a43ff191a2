import { ImagePreviewCarousel } from '@/components/ImagePreview/ImagePreviewCarousel';

import { samplePicture } from '../samplePicture';

const pictures = ['banner/ember-moon.jpg', 'screen/start.jpg', 'scene/long-tower.jpg'].map(
  (name) => ({
    url: samplePicture(name),
  }),
);

export function ImagePreviewPage() {
  return <ImagePreviewCarousel data={pictures} />;
}
