import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/Carousel/Carousel';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY } from '@/core/enums/content';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useBanners } from '@/data/config/useBanners';

export function Banner() {
  const { banners, isPending } = useBanners(CATEGORY.ARTICLE);
  // Keeps the place, so that late banners don't push the articles away under a finger.
  if (isPending) return <View style={styles.placeholder} />;
  return (
    <Carousel
      data={banners}
      onItemPress={({ url }) =>
        void userActionReport({ op_type: 'banner', params: { from: CATEGORY.ARTICLE, url } })
      }
    />
  );
}

const styles = StyleSheet.create({
  placeholder: { height: ws(165), backgroundColor: styleConfig.background.$dark },
});
