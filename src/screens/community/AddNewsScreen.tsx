import { ErrorBoundary } from '@/components/ErrorBoundary';

import { AddNews } from './composer/AddNews';

export function AddNewsScreen() {
  return (
    <ErrorBoundary>
      <AddNews />
    </ErrorBoundary>
  );
}
