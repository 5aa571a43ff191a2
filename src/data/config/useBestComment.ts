import { useEffect } from 'react';

import type { BdActBestItem } from '@/core/records/contest';
import { getCommonConfigBatch } from '@/data/config/commands';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getBestItems, setBdActBestItems } from '@/store/slices/bdAct';

const KEY = 'act_bdcompetition_best';

type BestConfig = { [KEY]: { datas?: BdActBestItem[] } };

/** Loads what the organisers of the build contest say about its best entries. */
export function useLoadBestItems() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    getCommonConfigBatch<BestConfig>([KEY]).then(
      (reply) => {
        const items = reply?.data?.[KEY]?.datas;
        if (Array.isArray(items)) dispatch(setBdActBestItems(items));
      },
      // The post can be read without them.
      () => undefined,
    );
  }, [dispatch]);
}

export const useBestComment = (messageId: string) =>
  useAppSelector(getBestItems).find(({ _id, comment }) => comment && _id === messageId)?.comment;
