/** Texts marked "colour markup" carry the game's "@#" codes. */

export interface LegendGem {
  legendGemIcon?: string;
  legendGemLevel?: number;
  legendGemStarLv?: number;
  legendGemStarLimit?: number;
  legendGemResonance?: number;
  legendGemId?: string | number;
  legendGemName?: string;
  /** Colour markup; the entry "FakeItem" separates active lines from inactive ones. */
  legendGemAttr?: string[];
  legendGemDesc?: string;
}

export interface NormalGem {
  /** 1 red, 2 yellow, 3 blue. */
  normalGemColor: number;
  /** Missing or empty = a free socket. */
  normalGemIcon?: string;
  normalGemName?: string;
  normalGemAttr?: string;
}

/** A worn piece as the role sheet and the build card render it. */
export interface RoleInventoryItem {
  /** Empty, 0 or missing = nothing is worn there. */
  inventoryId?: string | number;
  /** An EquipmentType. */
  inventoryPosition: number;
  inventoryIcon?: string;
  /** An InventoryColor. */
  inventoryColor?: number;
  strengthenLevel?: number;
  hasHeritage?: boolean;
  hasLegendGemHole?: boolean;
  legendGem?: LegendGem;
  normalGems?: NormalGem[];
}

/** The same piece with the fields of its detail card. */
export interface EquipmentDetailItem extends RoleInventoryItem {
  inventoryName?: string;
  baseAttrName?: string;
  baseAttrValue?: number;
  resonanceAttrValue?: number;
  normalAddValue?: number;
  totalAttrValue?: number;
  baseMark?: number;
  strengthenMark?: number;
  gemMark?: number;
  totalMark?: number;
  // Colour markup.
  battleLevel?: string[];
  innateAttr?: string[];
  magicAttr?: string[];
  legendAttr?: string[];
  curseInnateBuff?: string[];
  curseInnateDeBuff?: string[];
  stableTeamInnate?: string[];
  strengthenAttr?: string[];
  normalGemRewardAttr?: string[];
  milestoneAttr?: { icon: string; desc: string }[];
  huanhua?: string;
  inventoryDesc?: string;
  canEquipLevel?: number;
  canEquipGodLv?: number;
  inventoryCareer?: number;
  suitid?: string | number;
}

export interface SuitInfo {
  /** The `suitid` of its pieces. */
  id?: string | number;
  /** Colour markup. */
  name: string;
  desc?: string;
  /** Colour markup; the entry "FakeItem" separates active lines from inactive ones. */
  attrs?: string[];
  inventoryDescs?: string[];
  inventoryIds?: (string | number)[];
}

/** The talisman; the role sheet knows only its picture. */
export interface Amulet {
  id?: string | number;
  icon?: string;
  name?: string;
  rank?: number;
  /** Pairs of a picture address and a text with colour markup. */
  attrs?: [string, string][];
  canEquipLevel?: number;
  canEquipGodLv?: number;
}

export interface Skill {
  id?: string | number;
  /** Missing or empty = an empty slot. */
  icon?: string;
  name?: string;
  level?: number;
  /** Seconds. */
  cd?: number;
  /** Colour markup. */
  desc?: string;
  tags?: string[];
  /** What the equipment adds to the skill, on a snapshot. */
  equAdd?: { word: string; equPosition: number }[];
}

export interface BuildAvatar {
  name: string;
  career: number;
  /** 0 male, anything else female. */
  gender?: number;
  /** A WeaponPoseType. */
  weaonPose?: number;
  lv: number;
  godLv: number;
  feature?: string;
}

/** What a published build or a snapshot shows of its role. */
export interface BuildInfo {
  avatar: BuildAvatar;
  inventory_list: RoleInventoryItem[];
  skill_list: Skill[];
  suits?: SuitInfo[];
  tailsman?: Amulet;
}

export interface BuildSnapshot {
  id: string;
  buildinfo: BuildInfo;
}

/** One loot item of the moon-eater box. The lists hold colour markup. */
export interface MoonEaterDetail {
  inventoryName?: string;
  inventoryIcon?: string;
  battleLevel?: string[];
  innateAttr?: string[];
  specialAttr?: string[];
  srcDesc?: string;
  canEquipLevel?: number;
  canEquipGodLv?: number;
  inventoryCareer?: number;
}

/** A normal gem as the rankings describe it. */
export interface NormalGemInfo {
  name?: string;
  icon?: string;
  /** A word, such as "红色". */
  color?: string;
  attrName?: string;
  attrValue?: number | string;
}
