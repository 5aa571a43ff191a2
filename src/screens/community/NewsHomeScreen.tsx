import { ErrorBoundary } from '@/components/ErrorBoundary';

import { NewsHome } from './home/NewsHome';

export function NewsHomeScreen() {
  return (
    <ErrorBoundary>
      <NewsHome />
    </ErrorBoundary>
  );
}
