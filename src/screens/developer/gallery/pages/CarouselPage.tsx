import { useState } from 'react';

import { Carousel } from '@/components/Carousel/Carousel';
import { Text } from '@/components/Text';
import type { Banner } from '@/core/records/config';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const banners: Banner[] = ['ember-moon', 'frost-gorge', 'hunters'].map((name) => ({
  category: 'news',
  picUrl: samplePicture(`banner/${name}.jpg`),
  url: `vor://page/${name}`,
}));

export function CarouselPage() {
  const [pressed, setPressed] = useState('');
  return (
    <Samples>
      {[3, 2, 1, 0].map((count) => (
        <Sample key={count} label={`${count} 张`} wide>
          <Carousel
            data={banners.slice(0, count)}
            height={count === 2 ? ws(120) : undefined}
            onItemPress={({ url }) => setPressed(url)}
          />
        </Sample>
      ))}
      <Text>{pressed}</Text>
    </Samples>
  );
}
