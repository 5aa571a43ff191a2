import { useNavigation } from '@react-navigation/native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { LateLoading } from '@/components/status/LateLoading';
import { LoadFailed } from '@/components/status/LoadFailed';

const BackBar = () => useNavigation().canGoBack() && <HeaderBar />;

/** Fills a screen while its file is loading. */
export function ScreenLoading() {
  return (
    <LateLoading>
      <BackBar />
    </LateLoading>
  );
}

/** Fills a screen whose file failed to load. */
export function ScreenFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <>
      <BackBar />
      <LoadFailed onRetry={onRetry} />
    </>
  );
}
