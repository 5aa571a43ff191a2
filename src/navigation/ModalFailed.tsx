import { useEffect } from 'react';

import { showToast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig } from '@/store/slices/modal';

/** In place of a global modal that could not be loaded or drawn: says so, and makes room for the next try. */
export function ModalFailed() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    showToast('打开失败，请稍后再试');
    dispatch(clearModalConfig());
  }, [dispatch]);
  return null;
}
