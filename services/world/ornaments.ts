import type { DressItem } from '../../src/core/records/account';
import { pictureUrl, type PictureKind } from '../media/catalog';
import type { Player, World } from './types';

const DAY_SECONDS = 86_400;
const FIRST_ID = 5000;

/** By `itemtype`: 1 avatar frames, 2 post backgrounds, 3 page backgrounds. */
const PICTURE_KINDS: Record<string, PictureKind> = { 1: 'frame', 2: 'tail', 3: 'ground' };

/** An item's id is its place here, from 5000. */
const CATALOGUE: [itemtype: string, picture: string, name: string, about: string][] = [
  ['1', 'ember', '余烬环', '新赛季预约奖励'],
  ['1', 'season', '烬月之环', '烬月赛季限定'],
  ['1', 'thorn', '荆棘冠', '社区获赞满1000'],
  ['1', 'frost', '霜喉守望', '霜喉远征活动'],
  ['2', 'flame', '不灭火种', '发布动态满30条'],
  ['2', 'moon', '残月', '连续签到七天'],
  ['3', 'ash', '灰烬荒原', '新赛季预约奖励'],
  ['3', 'moss', '雾林', '社区老友礼'],
  ['3', 'moon', '月下孤塔', '周年庆典'],
  ['1', 'moss', '雾林藤环', '上赛季限时奖励'],
  ['1', 'crown', '王庭金冠', '福利活动奖励'],
  ['1', 'wing', '渡鸦之翼', '福利活动奖励'],
  ['2', 'star', '沉星', '福利活动奖励'],
  ['3', 'frost', '北境长夜', '福利活动奖励'],
];

/** The items that nobody owns at the start: rewards to be won. */
export const REWARD_ORNAMENTS = {
  crownFrame: 5010,
  wingFrame: 5011,
  starPostBackground: 5012,
  frostPageBackground: 5013,
} as const;

/** Every item as a player sees it who doesn't own it. */
const lockedOrnaments = (world: World): DressItem[] =>
  CATALOGUE.map(([itemtype, picture, itemname, itemdesc], place) => ({
    propUid: '',
    itemid: FIRST_ID + place,
    itemname,
    itemdesc,
    itempic: pictureUrl(world.baseUrl, PICTURE_KINDS[itemtype], picture),
    itemtype,
  }));

function findOrnament(world: World, itemid: number): DressItem {
  const item = lockedOrnaments(world)[itemid - FIRST_ID];
  if (!item) throw new Error(`No dress item ${itemid}`);
  return item;
}

/** Grants a player an item, marked as new: for `days`, or permanently. An item that they own is renewed. */
export function unlockOrnament(
  world: World,
  player: Player,
  itemid: number,
  { days, at = Date.now() }: { days?: number; at?: number } = {},
): DressItem {
  let item = player.ornaments.find((owned) => owned.itemid === itemid);
  if (!item) {
    item = { ...findOrnament(world, itemid), propUid: `${player.aid}-${itemid}`, equipped: false };
    player.ornaments.push(item);
  }
  item.obtainTs = Math.floor(at / 1000);
  item.expireTs = days && item.expireTs !== -1 ? item.obtainTs + days * DAY_SECONDS : -1;
  item.redDot = true;
  return item;
}

/** What a player owns, then what they don't. */
export function ornamentsOf(world: World, player: Player): DressItem[] {
  const owned = new Set(player.ornaments.map(({ itemid }) => itemid));
  return [
    ...player.ornaments,
    ...lockedOrnaments(world).filter(({ itemid }) => !owned.has(itemid)),
  ];
}
