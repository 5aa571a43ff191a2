import { useCallback, useEffect, useState } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { BUS_EVENT_BACK } from '@/core/eventBus';
import { listOf } from '@/core/listOf';
import { log } from '@/core/log';
import type { AppActivity } from '@/core/records/welfare';
import { useBusEvent } from '@/core/useBusEvent';
import { getCommonConfig } from '@/data/config/commands';
import { isNewActivity, readActRedDots } from '@/data/welfare/actRedDot';
import { setTabBar } from '@/store/slices/tabBar';
import { store } from '@/store/store';

/** Updates the welfare tab's "new" badge; resolves with the record that it was based on. */
async function checkRed(list?: AppActivity[]) {
  const record = await readActRedDots();
  store.dispatch(setTabBar(!!list?.some((activity) => isNewActivity(activity, record))));
  return record;
}

/** The app's own activities, and the "new" badge that they put on the welfare tab. */
export function useToolShowRed() {
  const [actList, setActList] = useState<AppActivity[]>();
  const [loading, setLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    try {
      const reply = await getCommonConfig<{ list?: AppActivity[] }>('act_list');
      const given = reply.code === ECode.OK ? reply.data?.act_list?.list : null;
      // The list is edited by hand.
      const list = listOf(given);
      if (reply.code === ECode.OK) void checkRed(list);
      setActList(list);
      setHasFailed(reply.code !== ECode.OK);
    } catch (error) {
      log.info('act_list', error);
      setHasFailed(true);
    }
    setLoading(false);
  }, []);

  useEffect(() => void load(), [load]);
  useBusEvent(BUS_EVENT_BACK, () => void (hasFailed && load()));

  const refresh = () => {
    setLoading(true);
    return load();
  };
  return { actList, loading, hasFailed, refresh, checkRed };
}
