import { useEffect, useEffectEvent } from 'react';
import { View, type ViewProps } from 'react-native';

import { BannerCarousel } from '@/components/BannerCarousel';
import { CATEGORY } from '@/core/enums/content';
import { BUS_COMMUNITY_REFRESH, EventBus } from '@/core/eventBus';
import { useBanners } from '@/data/config/useBanners';

import { ZyzmBanner } from './ZyzmBanner';

/** What stands above the feed. */
export function HomeBanners(props: Pick<ViewProps, 'onLayout'>) {
  const { banners, refetch } = useBanners(CATEGORY.NEWS);
  const refresh = useEffectEvent(() => void refetch());
  useEffect(() => {
    const listener = () => refresh();
    EventBus.on(BUS_COMMUNITY_REFRESH, listener);
    return () => EventBus.removeListener(BUS_COMMUNITY_REFRESH, listener);
  }, []);
  return (
    <View {...props}>
      <BannerCarousel data={banners} />
      <ZyzmBanner />
    </View>
  );
}
