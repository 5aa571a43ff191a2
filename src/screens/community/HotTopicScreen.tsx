import { ErrorBoundary } from '@/components/ErrorBoundary';

import { HotTopic } from './topic/HotTopic';

export function HotTopicScreen() {
  return (
    <ErrorBoundary>
      <HotTopic />
    </ErrorBoundary>
  );
}
