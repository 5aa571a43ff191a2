import { RetryButton } from '@/components/status/RetryButton';
import { Status } from '@/components/status/Status';

/** Shown in place of a page that failed to load. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <Status
      type="error"
      description="页面加载失败，请检查网络后再试"
      operate={<RetryButton onPress={onRetry} />}
    />
  );
}
