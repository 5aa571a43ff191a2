import type {
  EquipmentConfigItem,
  GemConfigItem,
  MagicAttrConfigItem,
  SuitConfigItem,
  ThreeAndFourConfigItem,
  ZaieAttrGroup,
} from '@/core/records/encyclopedia';
import { starClassOf } from '@/data/encyclopedia/gemStars';

/** The id of a picker's option that keeps everything. */
export const ALL = -1;

export interface EquipmentFilter {
  career: number;
  pos: number;
}

export type AttrWord = ThreeAndFourConfigItem | MagicAttrConfigItem;

/** Case-sensitive, over the raw texts with their colour markup. */
const matches = (search: string, ...texts: (string | null | undefined)[]) =>
  !search || texts.some((text) => text?.includes(search));

const isPicked = (picked: number, value: number) => picked === ALL || picked === value;

export const filterEquipments = (
  items: EquipmentConfigItem[],
  { career, pos }: EquipmentFilter,
  search = '',
) =>
  items.filter(
    (item) =>
      isPicked(career, item.career) &&
      isPicked(pos, item.pos) &&
      matches(search, item.name, item.baseAttrName, item.attrs?.join(','), item.desc),
  );

export const filterSuitsByPiece = (suits: SuitConfigItem[], search = '') =>
  suits.filter(({ name, invNames }) => matches(search, name, invNames?.join('')));

export const filterSuitsByBonus = (suits: SuitConfigItem[], search = '') =>
  suits.filter(({ name, attrs }) => matches(search, name, attrs?.join('')));

/** Skill words first. Unless searched for, the magic attributes wait for them, so the list doesn't jump. */
export function filterWords(
  words: ThreeAndFourConfigItem[] | null | undefined,
  magic: MagicAttrConfigItem[],
  search = '',
): AttrWord[] {
  if (!words && !search) return [];
  return [
    ...(words ?? []).filter(({ name, desc, careerName }) =>
      matches(search, name, desc, careerName),
    ),
    ...magic.filter(({ desc }) => matches(search, desc)),
  ];
}

export const filterZaieGroups = (groups: ZaieAttrGroup[], search = '') =>
  groups.filter(([name, records]) =>
    matches(search, name, records.map(({ desc }) => desc).join('')),
  );

export const filterGems = (gems: GemConfigItem[], starClass: number, search = '') =>
  gems.filter((gem) => isPicked(starClass, starClassOf(gem)) && matches(search, gem.name));
