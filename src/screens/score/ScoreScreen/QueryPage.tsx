import type { UseQueryResult } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';

import { RefreshControl } from '@/components/list/RefreshControl';
import { Tabs } from '@/components/TabView/Tabs';
import { showToast } from '@/core/toast';

import { NotLoaded } from '../shared/NotLoaded';

/** A tab that shows one reply. A pull reloads it. */
export function QueryPage({ query, children }: { query: UseQueryResult; children: ReactNode }) {
  const [isPulled, setPulled] = useState(false);
  const refresh = async () => {
    setPulled(true);
    const { isRefetchError } = await query.refetch();
    setPulled(false);
    if (isRefetchError) showToast('刷新失败，请重试');
  };
  return (
    <Tabs.ScrollView refreshControl={<RefreshControl refreshing={isPulled} onRefresh={refresh} />}>
      {query.data === undefined ? <NotLoaded query={query} /> : children}
    </Tabs.ScrollView>
  );
}
