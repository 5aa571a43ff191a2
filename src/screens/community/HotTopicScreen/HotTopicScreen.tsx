import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { HotTopic } from './HotTopic';

export function HotTopicScreen() {
  return (
    <ErrorBoundary>
      <HotTopic />
    </ErrorBoundary>
  );
}
