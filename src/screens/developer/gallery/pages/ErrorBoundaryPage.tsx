import { ErrorBoundary } from '@/components/ErrorBoundary';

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
