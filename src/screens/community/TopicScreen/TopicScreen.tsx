import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { Topic } from './Topic';

export function TopicScreen() {
  return (
    <ErrorBoundary>
      <Topic />
    </ErrorBoundary>
  );
}
