import { useState } from 'react';

import { BaseEquipmentDetail } from '@/components/EquipmentDetail/BaseEquipmentDetail';
import type { EquipmentSlot } from '@/components/EquipmentDetail/slots';
import { useDetailRoleInfo } from '@/data/records/roleSheet';

import { getSlots, hasGem, hasTwoWeapons, isFilled, type BlockProps } from './sheet';
import { useDetailModal } from './useDetailModal';

/** The place whose detail is open. Newer role data closes it: the place may hold something else by now. */
export function useOpenSlot(info: BlockProps['info']) {
  const [opened, setOpened] = useState<{ slot: EquipmentSlot; info: BlockProps['info'] }>();
  return {
    slot: opened?.info === info ? opened?.slot : undefined,
    open: (slot: EquipmentSlot) => setOpened({ slot, info }),
    close: () => setOpened(undefined),
  };
}

interface SlotDetailProps extends Pick<BlockProps, 'info'> {
  /** The place that the carousel starts on; it is closed without one. */
  slot?: EquipmentSlot;
  /** Pages through the legendary gems in place of the items. */
  showsGems?: boolean;
  onClose: () => void;
}

export function SlotDetail({ info, slot, showsGems, onClose }: SlotDetailProps) {
  const query = useDetailRoleInfo(!!slot);
  const pages = getSlots(query.data, hasTwoWeapons(info)).filter(showsGems ? hasGem : isFilled);
  const modal = useDetailModal(query, pages);
  return (
    <BaseEquipmentDetail
      {...modal}
      {...(showsGems && { maskMarginBottom: 0 })}
      isOpen={!!slot}
      onClose={onClose}
      type={showsGems ? 'gem' : (slot?.type ?? 'main')}
      inventorys={pages}
      suits={query.data?.suits}
      defaultIndex={pages.findIndex(({ index }) => index === slot?.index)}
    />
  );
}
