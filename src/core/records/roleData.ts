import type { GameRole } from './account';
import type { Amulet, EquipmentDetailItem, RoleInventoryItem, SuitInfo } from './equipment';

/** Whose records a screen shows: the player's own or somebody else's. */
export type RoleDataType = 'my' | 'other';

/** Battle figures by name: whole numbers, or fractions where the sheet shows a percentage. */
export type RoleAttr = Record<string, number>;

/** The role that another player played last. */
export interface LatestRole extends GameRole {
  /** Battle level. */
  attStr?: number;
  resonanceValue?: number;
}

export interface SimpleRoleInfo {
  inventory_list?: RoleInventoryItem[];
  tailsman?: Amulet;
  /** A WeaponPoseType. */
  weaonPose?: number;
  avatarattr?: RoleAttr;
  /** 0 to 100. */
  inventoryRankPercent?: number;
  /** Colour markup. */
  totalResonance?: string;
  inventoryResonance?: string;
  ziTai?: { name: string; isUse: boolean; desc: string }[];
  skill_list?: { icon?: string }[];
  shiyuemoxia?: { lv: number; battleLv: number; items: { inventoryIcon?: string }[] };
}

export interface DetailRoleInfo {
  inventory_list?: EquipmentDetailItem[];
  tailsman?: Amulet;
  suits?: SuitInfo[];
}

export interface CollectionKind {
  kind: number;
  name: string;
  icon: string;
  curNum: number;
  maxNum: number;
}

export interface CollectionSummary {
  fashion?: CollectionKind[];
  other?: CollectionKind[];
}

export interface CollectionEntry {
  name: string;
  icon?: string;
  unlock?: boolean;
  desc?: string;
  /** How to obtain it; may be empty. */
  source?: string;
  /** The pieces of an outfit. */
  children?: { icon?: string; unlock?: boolean }[] | null;
}

/** An item that a dungeon run dropped. */
export interface DropItem extends EquipmentDetailItem {
  [field: string]: unknown;
}

/** A difficulty of the boss challenge. */
export interface DevilLevel {
  level: number;
  name: string;
  isUnlock: boolean;
}
