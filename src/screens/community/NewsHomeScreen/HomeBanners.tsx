import { Carousel } from '@/components/Carousel/Carousel';
import { CATEGORY } from '@/core/enums/content';
import { BUS_COMMUNITY_REFRESH } from '@/core/eventBus';
import { useBusEvent } from '@/core/useBusEvent';
import { useBanners } from '@/data/config/useBanners';

import { ZyzmBanner } from './ZyzmBanner';

/** The content above the feed. */
export function HomeBanners() {
  const { banners, refetch } = useBanners(CATEGORY.NEWS);
  useBusEvent(BUS_COMMUNITY_REFRESH, () => void refetch());
  return (
    <>
      <Carousel data={banners} />
      <ZyzmBanner />
    </>
  );
}
