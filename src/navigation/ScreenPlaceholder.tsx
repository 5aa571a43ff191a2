import { useNavigation } from '@react-navigation/native';

import { HeaderBar } from '@/components/HeaderBar';
import { LateLoading } from '@/components/LateLoading';
import { LoadFailed } from '@/components/LoadFailed';

const BackBar = () => useNavigation().canGoBack() && <HeaderBar />;

/** Fills a screen while its file is on its way. */
export function ScreenLoading() {
  return (
    <LateLoading>
      <BackBar />
    </LateLoading>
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
