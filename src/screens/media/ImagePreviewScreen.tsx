import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { HeaderBar } from '@/components/HeaderBar';
import { ImagePreviewCarousel, type PreviewImage } from '@/components/ImagePreviewCarousel';
import { Text } from '@/components/Text';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';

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
  const { pics, defaultIndex = 0 } = (useRoute().params ?? {}) as ImagePreviewParams;
  const { navigationGoBack } = useNavigationGoBack();
  const [current, setCurrent] = useState(defaultIndex);

  const isEmpty = !pics?.length;
  const leave = useEffectEvent(() => navigationGoBack());
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);
  if (isEmpty) return <View style={styles.screen} />;

  return (
    <View style={styles.screen}>
      <HeaderBar
        title={
          <Text textSize="xl" color="#D8C9AC" accessibilityRole="header">
            {`${current + 1}/${pics.length}`}
          </Text>
        }
      />
      <ImagePreviewCarousel data={pics} defaultIndex={defaultIndex} onChange={setCurrent} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#151410' },
});
