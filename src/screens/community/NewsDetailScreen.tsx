import { ErrorBoundary } from '@/components/ErrorBoundary';

import { NewsDetail } from './detail/NewsDetail';

export function NewsDetailScreen() {
  return (
    <ErrorBoundary>
      <NewsDetail />
    </ErrorBoundary>
  );
}
