import { ErrorBoundary } from '@/components/status/ErrorBoundary';

function Failing(): never {
  throw new Error('gallery');
}

export function ErrorBoundaryPage() {
  return (
    <ErrorBoundary>
      <Failing />
    </ErrorBoundary>
  );
}
