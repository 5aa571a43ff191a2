import { defaultBackgroudUrl, defaultHeaderFrameUrl } from '@/core/defaults';
import type { DressItem, UserProfile } from '@/core/records/account';

/** The `kind` of the server. */
export enum DressItemType {
  Header = 1,
  NewBg = 2,
  PersonBg = 3,
}

export const KINDS = {
  [DressItemType.Header]: {
    title: '头像挂件',
    field: 'headPhotoFrame',
    defaultPicture: defaultHeaderFrameUrl,
  },
  [DressItemType.NewBg]: { title: '动态背景', field: 'tailIcon', defaultPicture: '' },
  [DressItemType.PersonBg]: {
    title: '主页背景',
    field: 'background',
    defaultPicture: defaultBackgroudUrl,
  },
} as const;

export const DEFAULT_PROP_UID = '-1';
const PERMANENT = -1;

export function getDefaultItem(kind: DressItemType, user: UserProfile | null): DressItem {
  const { field, defaultPicture } = KINDS[kind];
  return {
    propUid: DEFAULT_PROP_UID,
    itemname: '默认',
    itemdesc: '',
    itemtype: '',
    itempic: defaultPicture,
    expireTs: PERMANENT,
    equipped: !user?.[field]?.itempic,
  };
}

/** What the player wears of a kind: the default item when their record has no picture for it. */
export function getWornItem(kind: DressItemType, user: UserProfile | null): DressItem {
  const worn = user?.[KINDS[kind].field];
  if (worn?.itempic) return { ...worn, propUid: worn.propUid ?? '', itempic: worn.itempic };
  return { ...getDefaultItem(kind, user), propUid: worn?.propUid || DEFAULT_PROP_UID };
}

/** An item that the player doesn't own has no `propUid`. */
export const isSameItem = (item: DressItem, other: DressItem) =>
  item.propUid ? item.propUid === other.propUid : item.itemid === other.itemid;

export const isPermanent = (item: DressItem) => item.expireTs === PERMANENT;

export const isLocked = (item: DressItem) => !isPermanent(item) && !item.obtainTs;

export const hasTimeLeft = (item: DressItem) => (item.expireTs ?? 0) * 1000 > Date.now();

export const canWear = (item: DressItem) =>
  isPermanent(item) || (!isLocked(item) && hasTimeLeft(item));
