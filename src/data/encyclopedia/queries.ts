import { useQuery, type QueryKey } from '@tanstack/react-query';

import { listOf } from '@/core/listOf';
import { acceptedData } from '@/core/replyData';
import { getMagicAttrConfig, getZaieAttrConfig } from '@/data/encyclopedia/attributes';
import {
  getEquipmentConfig,
  getGemConfig,
  getSuitEquipmentConfig,
  getThreeAndFourConfig,
} from '@/data/encyclopedia/commands';
import { starClassOf } from '@/data/encyclopedia/gemStars';

const GEM_CFG_KEY = ['ngem_cfg_for_bdrank', 'lgem_cfg_for_bdrank'];

/** One record for each name: the last one, at the first one's position. */
const uniqueByName = <Row extends { name: string }>(rows: Row[]) => [
  ...new Map(rows.map((row) => [row.name, row])).values(),
];

const byId = (a: { id: number }, b: { id: number }) => a.id - b.id;

export async function loadEquipments() {
  const data = acceptedData(await getEquipmentConfig());
  return uniqueByName(listOf(data?.list)).sort(byId);
}

export async function loadSuits() {
  const data = acceptedData(await getSuitEquipmentConfig());
  // Reversed, so that the first of two pieces with one id wins.
  const pieces = new Map(
    listOf(data?.green_list)
      .reverse()
      .map((piece) => [String(piece.id), piece]),
  );
  return uniqueByName(listOf(data?.suit_list)).map((suit) => ({
    ...suit,
    invsList: (suit.invs ?? []).map((id) => pieces.get(String(id))),
  }));
}

async function loadThreeAndFour() {
  const data = acceptedData(await getThreeAndFourConfig());
  return data?.list ? listOf(data.list).sort(byId) : null;
}

export async function loadGems() {
  const data = acceptedData(await getGemConfig());
  return listOf(data?.list)
    .filter(({ name }) => name)
    .sort((a, b) => starClassOf(a) - starClassOf(b) || b.name.localeCompare(a.name));
}

/** Never stale: each search remounts its list, and must not download the table again. A pull does. */
const useTable = <Table>(queryKey: QueryKey, queryFn: () => Promise<Table>) =>
  useQuery({ queryKey, queryFn, staleTime: Infinity });

export const useEquipmentConfig = () => useTable(['get_equipment_config'], loadEquipments);
export const useSuitEquipmentConfig = () => useTable(['get_suit_equipment_config'], loadSuits);
export const useThreeAndFourConfig = () => useTable(['get_3and4_config'], loadThreeAndFour);
export const useMagicAttrConfig = () => useTable(['magic_atrr_cfg'], getMagicAttrConfig);
export const useZaieAttrConfig = () => useTable(['zaie_atrr_cfg'], getZaieAttrConfig);
export const useGemConfig = () => useTable(GEM_CFG_KEY, loadGems);
