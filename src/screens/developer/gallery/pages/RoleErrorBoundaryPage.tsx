import { useState } from 'react';

import { RoleErrorBoundary } from '@/components/role/RoleErrorBoundary';

export function RoleErrorBoundaryPage() {
  const [refreshing, setRefreshing] = useState(false);
  return (
    <RoleErrorBoundary
      isError
      refreshing={refreshing}
      refresh={() => {
        setRefreshing(true);
        setTimeout(() => setRefreshing(false), 1500);
      }}
    />
  );
}
