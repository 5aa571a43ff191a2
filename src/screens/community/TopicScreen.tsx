import { ErrorBoundary } from '@/components/ErrorBoundary';

import { Topic } from './topic/Topic';

export function TopicScreen() {
  return (
    <ErrorBoundary>
      <Topic />
    </ErrorBoundary>
  );
}
