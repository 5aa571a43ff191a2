import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { isAccepted } from '@/core/isAccepted';
import { listOf } from '@/core/listOf';
import type { DressItem, UserProfile } from '@/core/records/account';
import { acceptedData } from '@/core/replyData';
import { splitArray } from '@/core/splitArray';
import { showToast } from '@/core/toast';
import {
  equipDress,
  getUserInfo as fetchUserInfo,
  getDressByKind,
  removeDressRedDot,
  unequipDress,
} from '@/data/account/commands';
import { storeOwnProfile } from '@/data/account/profile';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

import {
  canWear,
  DEFAULT_PROP_UID,
  getDefaultItem,
  getWornItem,
  type DressItemType,
} from './dressItem';

const THROTTLE_MS = 1000;
const FAILED = '装扮失败';

/** The items of one kind, the selected one, and the wearing of it. */
export function useDressTab({ kind, len }: { kind: DressItemType; len: number }) {
  const selfUserInfo = useAppSelector(getUserInfo);
  const { run, isBusy: isDressing } = useOneAtATime();
  const lastStart = useRef(0);
  const {
    data: items,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['dressItems', selfUserInfo?.appuid, kind],
    queryFn: async () => listOf(acceptedData(await getDressByKind({ kind }))?.items),
  });

  // A selection lasts until the account record changes.
  const [picked, setPicked] = useState<{ item: DressItem; under: UserProfile | null }>();
  const worn = getWornItem(kind, selfUserInfo);
  const curDress = picked && picked.under === selfUserInfo ? picked.item : worn;

  const removeRedDot = async ({ redDot, propUid }: DressItem) => {
    if (redDot && propUid && (await isAccepted(removeDressRedDot({ propUid })))) void refetch();
  };

  const dress = async () => {
    const takesOff = curDress.propUid === DEFAULT_PROP_UID;
    const { propUid } = takesOff ? worn : curDress;
    if (!propUid || propUid === DEFAULT_PROP_UID) return;
    const { code, message } = await (takesOff ? unequipDress : equipDress)({ propUid });
    if (code !== ECode.OK) return showToast(message || FAILED);
    void refetch();
    storeOwnProfile(await fetchUserInfo());
    showToast('装扮成功');
  };

  return {
    formatList: splitArray([getDefaultItem(kind, selfUserInfo), ...(items ?? [])], len),
    isLoading: !items && isFetching,
    hasFailed: !items && !isFetching,
    refetch,
    curDress,
    isWorn: curDress === worn || (!!worn.propUid && curDress.propUid === worn.propUid),
    isDisable: !canWear(curDress),
    isDressing,
    setCurDress: (item: DressItem) => {
      setPicked({ item, under: selfUserInfo });
      removeRedDot(item).catch(() => {});
    },
    onDress: () => {
      if (Date.now() - lastStart.current < THROTTLE_MS) return;
      lastStart.current = Date.now();
      run(dress).catch(() => showToast(FAILED));
    },
  };
}
