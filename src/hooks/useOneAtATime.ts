import { useState } from 'react';

import { AccountChanged } from '@/core/activeLogin';

type Key = string | number;

const ONLY: Key = '';

/**
 * Keeps whatever sends busy from the press to the reply. `run` ignores a call while the one before it is under way,
 * and then resolves to undefined. Calls with different keys (a day, a tier, an item) don't block each other.
 */
export function useOneAtATime() {
  // Read at once: the second tap of a double tap comes before the next render.
  const [running] = useState(() => new Set<Key>());
  const [busyKeys, setBusyKeys] = useState<readonly Key[]>([]);

  const run = async <Result>(work: () => Result | Promise<Result>, key = ONLY) => {
    if (running.has(key)) return undefined;
    running.add(key);
    setBusyKeys([...running]);
    try {
      return await work();
    } catch (error) {
      // Nobody waits any more for what a former account began.
      if (!(error instanceof AccountChanged)) throw error;
    } finally {
      running.delete(key);
      setBusyKeys([...running]);
    }
    return undefined;
  };

  return { run, isBusy: busyKeys.length > 0, isBusyWith: (key: Key) => busyKeys.includes(key) };
}
