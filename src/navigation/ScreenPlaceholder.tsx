import { useNavigation } from '@react-navigation/native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { HeaderBar } from '@/components/HeaderBar';
import { LoadFailed } from '@/components/LoadFailed';
import { Status } from '@/components/Status';
import { flex1 } from '@/components/theme/atoms';

/** Most files are there sooner, and a ring that flashes up looks like a fault. */
const SHOW_AFTER_MS = 200;

const BackBar = () => useNavigation().canGoBack() && <HeaderBar />;

/** Fills a screen while its file is on its way. */
export function ScreenLoading() {
  return (
    <Animated.View entering={FadeIn.delay(SHOW_AFTER_MS)} style={flex1}>
      <BackBar />
      <Status type="loading" />
    </Animated.View>
  );
}

/** Fills a screen whose file could not be had. */
export function ScreenFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <>
      <BackBar />
      <LoadFailed onRetry={onRetry} />
    </>
  );
}
