import { ErrorBoundary } from '@/components/ErrorBoundary';

import { AddTopic } from './addTopic/AddTopic';

export function AddTopicScreen() {
  return (
    <ErrorBoundary>
      <AddTopic />
    </ErrorBoundary>
  );
}
