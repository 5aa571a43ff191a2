import {
  fillSlots,
  withDetailIndex,
  type AmuletItem,
  type EquipmentSlot,
} from '@/components/EquipmentDetail/slots';
import { WeaponPoseType } from '@/core/enums/equipment';
import type { BuildDetail } from '@/core/records/builds';
import type { BuildAvatar, RoleInventoryItem } from '@/core/records/equipment';

/** The carousels of a build card. */
export type PageType = 'main' | 'sub' | 'gem' | 'amulet';

/** A second weapon set that is unlocked but empty gets no places on the card. */
export const hasTwoWeaponSets = (avatar?: BuildAvatar | null) =>
  typeof avatar?.weaonPose === 'number' && avatar.weaonPose >= WeaponPoseType.POSE_1;

const hasGem = (slot: EquipmentSlot) => !!slot.legendGem?.legendGemIcon;

function getRows(items: RoleInventoryItem[] | null | undefined, isDouble: boolean) {
  const slots = fillSlots(items, isDouble);
  return {
    main: slots.filter(({ type }) => type === 'main'),
    sub: slots.filter(({ type }) => type === 'sub'),
  };
}

/** The rows of tiles, each numbered like the pages of its carousel. */
export function getTiles(items: RoleInventoryItem[] | null | undefined, isDouble: boolean) {
  const { main, sub } = getRows(items, isDouble);
  // An item without an icon doesn't open, but it has a page: those after it must count it.
  const numbered = (row: EquipmentSlot[]) => withDetailIndex(row, (slot) => slot.inventoryId);
  return { main: numbered(main), sub: numbered(sub), gem: withDetailIndex(main, hasGem) };
}

export function getDetailPages(
  detail: BuildDetail | null | undefined,
  isDouble: boolean,
): Record<PageType, (EquipmentSlot | AmuletItem)[]> {
  const { main, sub } = getRows(detail?.inventory_list, isDouble);
  return {
    main: main.filter((slot) => slot.inventoryId),
    sub: sub.filter((slot) => slot.inventoryId),
    gem: main.filter(hasGem),
    amulet: detail?.tailsman ? [{ type: 'amulet', ...detail.tailsman }] : [],
  };
}
