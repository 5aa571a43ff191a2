import { ErrorBoundary } from '@/components/status/ErrorBoundary';

import { AddTopic } from './AddTopic';

export function AddTopicScreen() {
  return (
    <ErrorBoundary>
      <AddTopic />
    </ErrorBoundary>
  );
}
