import dayjs from 'dayjs';

import { showToast } from '@/core/toast';
import { getUserPublishContentCfg } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

/** Checks whether publishing is allowed now, and shows the reason if not. */
export function checkPublishContent(): boolean {
  const { dateRange = [] } = getUserPublishContentCfg(store.getState()) ?? {};
  const now = dayjs();
  const isClosed = dateRange.some(
    ({ startTime, endTime }) => !now.isBefore(startTime) && !now.isAfter(endTime),
  );
  if (isClosed) showToast('该功能升级维护中，更新完成后恢复，感谢您的理解！');
  return !isClosed;
}
