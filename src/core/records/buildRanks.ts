import type { NormalGemInfo } from './equipment';

/** The records of one table by id. */
type Table<Entry> = { cfg?: Record<string, Entry> | null };

export interface RankedItemConfig {
  /** An InventoryColor. */
  color?: number;
  /** Colour markup; legendary items only. */
  attrs?: string[];
  desc?: string;
  career?: number;
  baseAttrName?: string;
  baseAttrValue?: number;
  canEquipLevel?: number;
  /** Set items only. */
  suitid?: number;
}

export interface PetConfig {
  attrLiliang?: number;
  attrRenxing?: number;
  attrMinjie?: number;
  attrMoli?: number;
  feature?: string;
  skillDesc?: string;
  assiveskillDesc?: string;
}

/** The shared configuration's tables behind the detail cards of the rankings. */
export interface BdRankCommonConfig {
  suit_cfg_for_bdrank?: Table<{ name: string; attrs?: string[]; invs?: number[] }>;
  skill_cfg_for_bdrank?: Table<{ name: string; tags?: string[]; cd?: number; desc?: string }>;
  linv_cfg_for_bdrank?: Table<RankedItemConfig>;
  ginv_cfg_for_bdrank?: Table<RankedItemConfig>;
  lgem_cfg_for_bdrank?: Table<{ startLimit?: number | string; attrs?: string[]; desc?: string }>;
  ngem_cfg_for_bdrank?: Table<NormalGemInfo>;
  pet_cfg_for_bdrank?: Table<PetConfig>;
  pet_feature_cfg_for_bdrank?: Table<{ desc?: string }>;
}
