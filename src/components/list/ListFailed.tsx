import { PageErrorIcon } from '@/components/icons/placeholders';
import { Empty } from '@/components/status/Empty';
import { RetryButton } from '@/components/status/RetryButton';

interface ListFailedProps {
  description?: string;
  onRetry: () => unknown;
}

/** In place of the rows that a list could not load. */
export function ListFailed({ description = '加载失败', onRetry }: ListFailedProps) {
  return (
    <Empty Icon={PageErrorIcon} description={description}>
      <RetryButton onPress={onRetry} />
    </Empty>
  );
}
