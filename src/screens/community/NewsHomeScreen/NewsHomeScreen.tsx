import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { NewsHome } from './NewsHome';

export function NewsHomeScreen() {
  return (
    <ErrorBoundary>
      <NewsHome />
    </ErrorBoundary>
  );
}
