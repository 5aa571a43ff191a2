import { useEffect, useRef, useState } from 'react';

import { safeJSONParse } from '@/core/json';
import { log } from '@/core/log';
import { readStorage, setStorageItem } from '@/core/storage';
import { PRIVATE_STORAGE_KEY } from '@/core/storageKeys';

const ALL_OFF = {
  hideUnlikeUserContent: false,
  onlyMe: false,
  onlyLikeUser: false,
  onlyLikeMe: false,
  canNotForward: false,
  canNotReply: false,
};

type PrivacyLocalSwitches = typeof ALL_OFF;
export type LocalSwitchName = keyof PrivacyLocalSwitches;

/** What turning a switch on turns off. */
const EXCLUDES: { [Name in LocalSwitchName]?: Partial<PrivacyLocalSwitches> } = {
  onlyMe: { onlyLikeUser: false, onlyLikeMe: false },
  onlyLikeUser: { onlyMe: false },
  onlyLikeMe: { onlyMe: false },
};

/** The content switches that the phone keeps: read on mount, written on unmount. */
export function useLocalSwitches() {
  const [switches, setSwitches] = useState(ALL_OFF);
  // Empty until the read or a toggle, so that a late or failed read never wipes what is stored.
  const toStore = useRef<PrivacyLocalSwitches>(undefined);

  useEffect(() => {
    readStorage(PRIVATE_STORAGE_KEY).then(
      (text) => {
        if (!text || toStore.current) return;
        toStore.current = { ...ALL_OFF, ...safeJSONParse<object | null>(text) };
        setSwitches(toStore.current);
      },
      (error: unknown) => log.info('privacy switches', error),
    );
    return () => {
      if (toStore.current) void setStorageItem(PRIVATE_STORAGE_KEY, toStore.current);
    };
  }, []);

  const toggle = (name: LocalSwitchName, value: boolean) => {
    toStore.current = { ...switches, ...(value && EXCLUDES[name]), [name]: value };
    setSwitches(toStore.current);
  };
  return { switches, toggle };
}
