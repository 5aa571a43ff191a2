import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { NewsDetail } from './NewsDetail';

export function NewsDetailScreen() {
  return (
    <ErrorBoundary>
      <NewsDetail />
    </ErrorBoundary>
  );
}
