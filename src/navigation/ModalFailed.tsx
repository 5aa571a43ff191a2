import { useEffect } from 'react';

import { showToast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig } from '@/store/slices/modal';

/**
 * Fallback for a global modal that failed to load or render: shows an error and closes it, so that it can be retried.
 */
export function ModalFailed() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    showToast('打开失败，请稍后再试');
    dispatch(clearModalConfig());
  }, [dispatch]);
  return null;
}
