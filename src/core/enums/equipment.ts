/** The slot of an item (`pos`) or of an equipped piece (`inventoryPosition`). */
export enum EquipmentType {
  Helmet = 1,
  Shoulder = 2,
  Necklace = 3,
  Wrist = 4,
  Cloth = 5,
  Ring = 7,
  Belt = 8,
  Ring_2 = 9,
  MainHand = 10,
  Shoe = 11,
  AssistanceHand = 12,
  Leg = 13,
  Talisman = 14,
  MainHand_2 = 15,
  AssistanceHand_2 = 16,
  Bracelet = 17,
  Bracelet_2 = 18,
}

/** Places in the slot list of a character without a second weapon set. */
export const EQUIPMENT_TYPE_INDEX: Partial<Record<EquipmentType, number>> = {
  [EquipmentType.Necklace]: 0,
  [EquipmentType.Ring]: 1,
  [EquipmentType.Ring_2]: 2,
  [EquipmentType.Wrist]: 3,
  [EquipmentType.Belt]: 4,
  [EquipmentType.Shoe]: 5,
  [EquipmentType.Talisman]: 6,
  [EquipmentType.Helmet]: 7,
  [EquipmentType.Cloth]: 8,
  [EquipmentType.Shoulder]: 9,
  [EquipmentType.Leg]: 10,
  [EquipmentType.MainHand]: 11,
  [EquipmentType.AssistanceHand]: 12,
};

/** Places in the slot list of a character with a second weapon set. */
export const EQUIPMENT_TYPE_WITH_DOUBLE_INDEX: Record<EquipmentType, number> = {
  [EquipmentType.Talisman]: 0,
  [EquipmentType.Necklace]: 1,
  [EquipmentType.Ring]: 2,
  [EquipmentType.Ring_2]: 3,
  [EquipmentType.Wrist]: 4,
  [EquipmentType.Belt]: 5,
  [EquipmentType.Shoe]: 6,
  [EquipmentType.Bracelet]: 7,
  [EquipmentType.Bracelet_2]: 8,
  [EquipmentType.Helmet]: 9,
  [EquipmentType.Cloth]: 10,
  [EquipmentType.Shoulder]: 11,
  [EquipmentType.Leg]: 12,
  [EquipmentType.MainHand]: 13,
  [EquipmentType.AssistanceHand]: 14,
  [EquipmentType.MainHand_2]: 15,
  [EquipmentType.AssistanceHand_2]: 16,
};

/** State of a role's weapon stances (`weaonPose`). */
export enum WeaponPoseType {
  /** The second weapon set is locked. */
  LOCK = -2,
  UNLOCK_EMPTY = -1,
  POSE_1 = 0,
  POSE_2 = 1,
}

/** Quality colour of an item. */
export enum InventoryColor {
  WHITE = 3,
  BLUE = 4,
  GOLD = 5,
  ORANGE = 6,
  GREEN = 7,
}
