import {
  EQUIPMENT_TYPE_INDEX,
  EQUIPMENT_TYPE_WITH_DOUBLE_INDEX,
  EquipmentType,
} from '@/core/enums/equipment';
import type { Amulet, EquipmentDetailItem } from '@/core/records/equipment';

import type { EquipmentDetailType } from './tables';

/** What an item card or tile renders. Rankings and the encyclopedia know only some of the fields. */
export interface CardItem extends Partial<EquipmentDetailItem> {
  type: EquipmentDetailType;
}

export interface AmuletItem extends Amulet {
  type: EquipmentDetailType;
}

/** One place of a layout, with the fields of what is worn there. */
export interface EquipmentSlot extends EquipmentDetailItem, Amulet {
  index: number;
  /** Its page in the detail carousel; -1 when it has none. */
  detailIndex: number;
  type: EquipmentDetailType;
}

const SET_POSITIONS = new Set([
  EquipmentType.Necklace,
  EquipmentType.Ring,
  EquipmentType.Ring_2,
  EquipmentType.Wrist,
  EquipmentType.Belt,
  EquipmentType.Shoe,
  EquipmentType.Bracelet,
  EquipmentType.Bracelet_2,
]);

function typeOf(position: EquipmentType): EquipmentDetailType {
  if (position === EquipmentType.Talisman) return 'amulet';
  return SET_POSITIONS.has(position) ? 'sub' : 'main';
}

const emptyLayout = (places: typeof EQUIPMENT_TYPE_INDEX): EquipmentSlot[] =>
  Object.entries(places)
    .map(([position, index]) => ({
      index,
      detailIndex: -1,
      type: typeOf(Number(position)),
      inventoryPosition: Number(position),
    }))
    .sort((a, b) => a.index - b.index);

/** The 13 places of a role with one weapon set. */
export const getEquipmentList = () => emptyLayout(EQUIPMENT_TYPE_INDEX);

/** The 17 places of a role with two. */
const getWithDoubleEquipmentList = () => emptyLayout(EQUIPMENT_TYPE_WITH_DOUBLE_INDEX);

/** A fresh layout holding the worn items. Those that it has no place for are dropped. */
export function fillSlots(
  items: readonly EquipmentDetailItem[] | null | undefined,
  isDouble: boolean,
): EquipmentSlot[] {
  const layout = isDouble ? getWithDoubleEquipmentList() : getEquipmentList();
  for (const item of items ?? []) {
    if (!item?.inventoryId) continue;
    const slot = layout.find((place) => place.inventoryPosition === Number(item.inventoryPosition));
    if (slot) Object.assign(slot, item, { inventoryPosition: slot.inventoryPosition });
  }
  return layout;
}

/** Numbers the entries that have a page in the carousel from 0; the others get -1. */
export function withDetailIndex<Entry>(
  list: readonly Entry[],
  hasPage: (entry: Entry) => unknown,
): (Entry & { detailIndex: number })[] {
  let next = 0;
  return list.map((entry) => ({ ...entry, detailIndex: hasPage(entry) ? next++ : -1 }));
}
