import { Empty } from '@/components/Empty';
import { PageErrorIcon } from '@/components/icons/placeholders';
import { RetryButton } from '@/components/RetryButton';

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
