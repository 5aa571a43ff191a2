import { useQuery } from '@tanstack/react-query';

import { getMagicAttrConfig, getZaieAttrConfig } from '@/data/encyclopedia/attributes';
import {
  getEquipmentConfig,
  getSuitEquipmentConfig,
  getThreeAndFourConfig,
} from '@/data/encyclopedia/commands';

/** One record for each name: the last one, in the first one's place. */
const uniqueByName = <Row extends { name: string }>(rows: Row[]) => [
  ...new Map(rows.map((row) => [row.name, row])).values(),
];

const byId = (a: { id: number }, b: { id: number }) => a.id - b.id;

/** A table that can't be loaded is an empty one. */
const orEmpty =
  <Row>(load: () => Promise<Row[] | null>) =>
  () =>
    load().catch((): Row[] => []);

export async function loadEquipments() {
  const reply = await getEquipmentConfig();
  return uniqueByName(reply.data?.list ?? []).sort(byId);
}

export async function loadSuits() {
  const { data } = await getSuitEquipmentConfig();
  if (!data?.suit_list) return null;
  const pieces = new Map(data.green_list?.map((piece) => [String(piece.id), piece]));
  return uniqueByName(data.suit_list).map((suit) => ({
    ...suit,
    invsList: suit.invs.map((id) => pieces.get(String(id))),
  }));
}

async function loadThreeAndFour() {
  const { data } = await getThreeAndFourConfig();
  return data?.list ? [...data.list].sort(byId) : null;
}

export const useEquipmentConfig = () =>
  useQuery({ queryKey: ['get_equipment_config'], queryFn: orEmpty(loadEquipments) });

export const useSuitEquipmentConfig = () =>
  useQuery({ queryKey: ['get_suit_equipment_config'], queryFn: orEmpty(loadSuits) });

export const useThreeAndFourConfig = () =>
  useQuery({ queryKey: ['get_3and4_config'], queryFn: orEmpty(loadThreeAndFour) });

export const useMagicAttrConfig = () =>
  useQuery({ queryKey: ['magic_atrr_cfg'], queryFn: getMagicAttrConfig });

export const useZaieAttrConfig = () =>
  useQuery({ queryKey: ['zaie_atrr_cfg'], queryFn: getZaieAttrConfig });
