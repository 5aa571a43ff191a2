import { useEffect, useState } from 'react';

import { getStorageItem, setStorageItem } from '@/core/storage';

const MAX_ENTRIES = 10;

export interface SearchRecord {
  /** The text that the results belong to; empty until the first search. */
  searchValue: string;
  /** Where the history is stored. */
  cacheKey: string;
}

/** Newest first, each text once. */
const join = (newer: string[], older: string[]) =>
  [...new Set([...newer, ...older])].slice(0, MAX_ENTRIES);

async function readHistory(cacheKey: string): Promise<string[]> {
  const stored = await getStorageItem<unknown>(cacheKey);
  return Array.isArray(stored) ? stored.filter((text) => typeof text === 'string') : [];
}

/** The field's text, the past searches, and whether these show instead of results. */
export function useSearchHistory({ searchValue, cacheKey }: SearchRecord) {
  const [showValue, setShowValue] = useState('');
  const [historyData, setHistoryData] = useState<string[]>([]);
  const [isRead, setIsRead] = useState(false);
  const isShowHistory = !searchValue.trim() || searchValue !== showValue;

  useEffect(() => {
    void readHistory(cacheKey).then((stored) => {
      setHistoryData((searched) => join(searched, stored));
      setIsRead(true);
    });
  }, [cacheKey]);

  useEffect(() => {
    // A search counts when its results show; a text that is merely held since an earlier visit does not.
    if (!isShowHistory) setHistoryData((older) => join([searchValue], older));
  }, [isShowHistory, searchValue]);

  useEffect(() => {
    // Before the stored list has been read, it would be lost.
    if (isRead && historyData.length) void setStorageItem(cacheKey, historyData);
  }, [isRead, historyData, cacheKey]);

  return {
    showValue,
    setShowValue,
    historyData,
    isShowHistory,
    onClearHistory: () => {
      setHistoryData([]);
      void setStorageItem(cacheKey, []);
    },
  };
}
