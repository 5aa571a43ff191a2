import type { Query } from '@tanstack/react-query';
import dayjs from 'dayjs';

import { queryClient } from '@/core/queries';
import { loadMissingRoles } from '@/data/account/roles';

function isOutdated({ state }: Query): boolean {
  // A list's next page has a retry of its own, and reloading the whole list would move it.
  if (state.status === 'error') return !state.fetchMeta?.fetchMore;
  const isList = !!(state.data as { pages?: unknown } | null | undefined)?.pages;
  return (
    state.status === 'success' && !isList && !dayjs(state.dataUpdatedAt).isSame(dayjs(), 'day')
  );
}

/** Loads again what failed, and yesterday's progress, which would pass for today's. */
export function catchUp(): void {
  void queryClient.invalidateQueries({ predicate: isOutdated }, { cancelRefetch: false });
  loadMissingRoles();
}
