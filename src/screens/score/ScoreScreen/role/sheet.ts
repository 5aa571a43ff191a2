import { fillSlots, type EquipmentSlot } from '@/components/EquipmentDetail/slots';
import { WeaponPoseType } from '@/core/enums/equipment';
import type { DetailRoleInfo, SimpleRoleInfo } from '@/core/records/roleData';

export interface BlockProps {
  /** Without it a block renders its empty layout. */
  info?: SimpleRoleInfo | null;
  /** In a share picture: nothing reacts or loads. */
  shareView?: boolean;
}

/** A second weapon set counts as soon as it is unlocked, even while it is empty. */
export const hasTwoWeapons = (info: BlockProps['info']) =>
  typeof info?.weaonPose === 'number' && info.weaonPose !== WeaponPoseType.LOCK;

/** Every place of the layout with what is worn there, the talisman included. */
export const getSlots = (
  worn: DetailRoleInfo | null | undefined,
  isDouble: boolean,
): EquipmentSlot[] =>
  fillSlots(worn?.inventory_list, isDouble).map((slot) =>
    slot.type === 'amulet' ? { ...worn?.tailsman, ...slot } : slot,
  );

export const isFilled = (slot: EquipmentSlot) =>
  !!(slot.type === 'amulet' ? slot.id || slot.icon : slot.inventoryId);

export const hasGem = (slot: EquipmentSlot) =>
  slot.type === 'main' && !!slot.legendGem?.legendGemIcon;
