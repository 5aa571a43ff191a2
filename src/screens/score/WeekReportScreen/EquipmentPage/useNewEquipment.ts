import { useState } from 'react';

import type { CardItem } from '@/components/EquipmentDetail/slots';
import type { Equipment3And4Row } from '@/core/records/reports';
import { batchSet3And4EquipmentRedDot } from '@/data/records/reports';

export type EquipmentItem = CardItem & { id: string; isNew: boolean };

interface Options {
  uid?: number;
  /** Only the role's owner marks items as seen. */
  isOwn: boolean;
  /** Undefined until the first page is there. */
  firstRows?: Equipment3And4Row[];
}

/**
 * Which items are new, and which the detail carousel shows. It opens once automatically, on the first page's new items.
 */
export function useNewEquipment({ uid, isOwn, firstRows }: Options) {
  const [seenIds, setSeenIds] = useState<string[]>([]);
  const [shown, setShown] = useState<EquipmentItem[]>([]);
  const [isChecked, setIsChecked] = useState(false);

  const toItem = ({ id, status, invInfo }: Equipment3And4Row): EquipmentItem => ({
    type: 'main',
    ...invInfo,
    id,
    isNew: status === 0 && !seenIds.includes(id),
  });

  if (firstRows && !isChecked) {
    setIsChecked(true);
    const fresh = firstRows.map(toItem).filter(({ isNew }) => isNew);
    setShown(fresh.map((item) => ({ ...item, isNew: isOwn })));
  }

  const open = (item: EquipmentItem) => {
    setShown([item]);
    setSeenIds([...seenIds, item.id]);
  };

  const close = () => {
    const ids = shown.filter(({ isNew }) => isNew).map(({ id }) => id);
    if (isOwn && ids.length > 0) void batchSet3And4EquipmentRedDot({ uid, ids });
    setSeenIds([...seenIds, ...ids]);
    setShown([]);
  };

  return { toItem, shown, open, close };
}
