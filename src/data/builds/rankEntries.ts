import { useQuery } from '@tanstack/react-query';

import type { BdRankCommonConfig, RankedItemConfig } from '@/core/records/buildRanks';
import type { PetRankInfo, RankExtra, RankRow } from '@/core/records/builds';
import type { EquipmentDetailItem, NormalGemInfo, Skill, SuitInfo } from '@/core/records/equipment';
import { requiredData } from '@/core/replyData';
import { getCommonConfigBatch } from '@/data/config/commands';

import { readExtra } from './content';

// A ranked row has a name, an icon and an id. The rest of its card is in the shared configuration, or is left out.

const CONFIG_KEYS: (keyof BdRankCommonConfig)[] = [
  'suit_cfg_for_bdrank',
  'skill_cfg_for_bdrank',
  'linv_cfg_for_bdrank',
  'ginv_cfg_for_bdrank',
  'lgem_cfg_for_bdrank',
  'ngem_cfg_for_bdrank',
  'pet_cfg_for_bdrank',
  'pet_feature_cfg_for_bdrank',
];

export const useRankConfig = () =>
  useQuery({
    queryKey: ['rankConfig'],
    queryFn: () => getCommonConfigBatch<BdRankCommonConfig>(CONFIG_KEYS).then(requiredData),
    staleTime: Infinity,
  });

type Config = BdRankCommonConfig | undefined;

function read(row: RankRow) {
  const { id = '', petId = '', ...extra } = readExtra<RankExtra>(row);
  return { ...extra, id, petId, name: row.content, icon: row.media_url?.[0]?.url };
}

export function petEntry(row: RankRow, config: Config): PetRankInfo {
  const { petId, name, skillIcon, icon, petTag } = read(row);
  return { ...config?.pet_cfg_for_bdrank?.cfg?.[petId], name, skillIcon, icon, petTag };
}

export function featureEntry(row: RankRow, config: Config) {
  const { id, name, icon } = read(row);
  return { ...config?.pet_feature_cfg_for_bdrank?.cfg?.[id], icon, name, id };
}

export function skillEntry(row: RankRow, config: Config): Skill {
  const { id, name, icon } = read(row);
  return { equAdd: [], level: 0, id, name, ...config?.skill_cfg_for_bdrank?.cfg?.[id], icon };
}

function itemEntry(row: RankRow, record?: RankedItemConfig): Partial<EquipmentDetailItem> {
  const { name, icon } = read(row);
  return {
    ...record,
    inventoryColor: record?.color,
    inventoryName: name,
    inventoryIcon: icon,
    inventoryDesc: record?.desc ?? '',
    inventoryCareer: record?.career,
    totalAttrValue: record?.baseAttrValue ?? 0,
  };
}

export function legendaryEntry(row: RankRow, config: Config) {
  const record = config?.linv_cfg_for_bdrank?.cfg?.[read(row).id];
  return { ...itemEntry(row, record), type: 'main' as const, legendAttr: record?.attrs ?? [] };
}

export function setItemEntry(row: RankRow, config: Config) {
  const record = config?.ginv_cfg_for_bdrank?.cfg?.[read(row).id];
  return { ...itemEntry(row, record), type: 'sub' as const };
}

export const suitsOf = (config: Config): SuitInfo[] =>
  Object.entries(config?.suit_cfg_for_bdrank?.cfg ?? {}).map(([id, suit]) => ({
    id: Number(id),
    name: suit?.name,
    desc: '套装',
    attrs: suit?.attrs ?? [],
    inventoryDescs: [],
    inventoryIds: suit?.invs ?? [],
  }));

/** The gem at its best, with all its stars lit. */
export function legendGemEntry(row: RankRow, config: Config) {
  const { id, name, icon } = read(row);
  const record = config?.lgem_cfg_for_bdrank?.cfg?.[id];
  const stars = Number(record?.startLimit) || 0;
  const legendGem = {
    legendGemName: name,
    legendGemIcon: icon,
    legendGemStarLimit: stars,
    legendGemStarLv: stars,
    legendGemAttr: record?.attrs,
    legendGemDesc: record?.desc,
  };
  return { type: 'main' as const, legendGem };
}

export function normalGemEntry(row: RankRow, config: Config): NormalGemInfo {
  const { id, name, icon } = read(row);
  return { name, ...config?.ngem_cfg_for_bdrank?.cfg?.[id], icon };
}
