import type { UseQueryResult } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';

import { ListFailed } from '@/components/list/ListFailed';
import { RefreshControl } from '@/components/list/RefreshControl';
import { Tabs } from '@/components/TabView/Tabs';
import { showToast } from '@/core/toast';

/** A tab that shows one reply. A pull reloads it; a failed first load offers a retry in its place. */
export function QueryPage({ query, children }: { query: UseQueryResult; children: ReactNode }) {
  const [isPulled, setPulled] = useState(false);
  const refresh = async () => {
    setPulled(true);
    const { isRefetchError } = await query.refetch();
    setPulled(false);
    if (isRefetchError) showToast('刷新失败，请稍后再试');
  };
  return (
    <Tabs.ScrollView refreshControl={<RefreshControl refreshing={isPulled} onRefresh={refresh} />}>
      {query.isLoadingError ? <ListFailed onRetry={() => query.refetch()} /> : children}
    </Tabs.ScrollView>
  );
}
