import { useEffect, useEffectEvent } from 'react';

import { Carousel } from '@/components/Carousel';
import { CATEGORY } from '@/core/enums/content';
import { BUS_COMMUNITY_REFRESH, EventBus } from '@/core/eventBus';
import { useBanners } from '@/data/config/useBanners';

import { ZyzmBanner } from './ZyzmBanner';

/** What stands above the feed. */
export function HomeBanners() {
  const { banners, refetch } = useBanners(CATEGORY.NEWS);
  const refresh = useEffectEvent(() => void refetch());
  useEffect(() => {
    const listener = () => refresh();
    EventBus.on(BUS_COMMUNITY_REFRESH, listener);
    return () => EventBus.removeListener(BUS_COMMUNITY_REFRESH, listener);
  }, []);
  return (
    <>
      <Carousel data={banners} />
      <ZyzmBanner />
    </>
  );
}
