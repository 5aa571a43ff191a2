import type { UseQueryResult } from '@tanstack/react-query';
import { useContext } from 'react';

import { DetailFailed } from '@/components/EquipmentDetail/DetailFailed';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useModalMaskMargin } from '@/hooks/useModalMaskMargin';

/** What the sheet's carousels have in common: the backdrop, the busy ring, and a retry when no page came. */
export function useDetailModal(query: UseQueryResult, pages: readonly unknown[]) {
  const { type } = useContext(RoleIdContext);
  const tabBarHeight = useModalMaskMargin();
  const isLoading = query.isPending || query.isFetching;
  return {
    isLoading,
    maskMarginBottom: type === 'my' ? tabBarHeight : 0,
    footerNode: !isLoading && pages.length === 0 && (
      <DetailFailed onRetry={() => query.refetch()} />
    ),
  };
}
