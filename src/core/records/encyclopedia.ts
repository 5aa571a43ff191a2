import type { EquipmentType, InventoryColor } from '@/core/enums/equipment';

/** Records of the game's reference tables. `attrs` and most descriptions carry colour markup. */

export interface EquipmentConfigItem {
  id: number;
  name: string;
  career: number;
  pos: EquipmentType;
  color: InventoryColor;
  icon: string;
  desc: string;
  baseAttrName: string;
  attrs?: string[] | null;
}

export interface SuitPieceConfigItem {
  id: number;
  name: string;
  icon: string;
  pos: EquipmentType;
  color: InventoryColor;
  desc: string;
  baseAttrName: string;
  suitid: number | string;
}

export interface SuitConfigItem {
  name: string;
  /** Ids of its pieces. */
  invs?: number[] | null;
  attrs?: string[] | null;
  invNames?: string[] | null;
  /** Added by the app: the pieces themselves, an empty entry for one that the table lacks. */
  invsList?: (SuitPieceConfigItem | undefined)[];
}

export interface ThreeAndFourConfigItem {
  id: number;
  /** Without one the record is a magic attribute. */
  skillId?: number | string;
  name: string;
  desc: string;
  icon: string;
  careerName: string;
}

export interface GemConfigItem {
  id: number | string;
  name: string;
  icon: string;
  desc: string;
  attrs?: string[] | null;
  /** The star class: 1, 2, or 3 for five stars. */
  startLimit: number | string;
}

export interface MagicAttrConfigItem {
  desc: string;
  [field: string]: unknown;
}

export interface ZaieAttrConfigItem {
  name: string;
  desc: string;
  [field: string]: unknown;
}

/** A disaster attribute's name with its records. */
export type ZaieAttrGroup = [name: string, records: ZaieAttrConfigItem[]];
