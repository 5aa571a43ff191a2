import type { ActRewardGroup, ActRewardItem } from '../../../src/core/records/welfare';
import { pictureUrl, type PictureKind } from '../../media/catalog';
import { REWARD_ORNAMENTS } from '../ornaments';
import type { World } from '../types';

type ItemRow = [itemtype: string, name: string, picture: `${PictureKind}/${string}`, about: string];

const ITEMS = {
  points: ['COIN', '签到积分', 'gear/coin', '可在每日签到的奖励兑换中换取装扮与游戏道具。'],
  card: ['ACT_ITEM', '补签卡', 'gear/card', '消耗一张，即可补上错过的一天签到。'],
  gold: ['GAME_PROP', '金币袋', 'gear/coin', '沉甸甸的一袋金币，铁匠和商人都认它。'],
  flask: ['GAME_PROP', '余烬药剂', 'gear/flask', '饮下后一小时内，击败怪物获得的经验提高50%。'],
  rune: ['GAME_PROP', '霜纹符石', 'gear/rune', '在铁匠处重铸一条装备属性。'],
  scroll: ['GAME_PROP', '秘境卷轴', 'gear/scroll', '记载着一处秘境的入口，使用后额外挑战一次。'],
  key: ['GAME_PROP', '古旧钥匙', 'gear/key', '可开启秘境深处的一只上锁宝箱。'],
  shard: ['GAME_PROP', '炽焰碎晶', 'gear/shard', '仍有余温的碎晶，用于提升传奇装备的等级。'],
  dust: ['GAME_PROP', '星辉之尘', 'gear/dust', '分解宝石所得的粉末，用于宝石升阶。'],
  chest: ['GAME_ENVITORY', '传奇宝匣', 'gear/chest', '开启后获得一件适合当前职业的传奇装备。'],
  crown: ['GAME_SHIZHUANG', '旧王冠冕', 'gear/crown', '头部外观。旧王已逝，冠冕犹温。'],
  crownFrame: ['ORNAMENTS_ITEM', '王庭金冠头像框', 'frame/crown', '献给每天都回到火边的人。'],
  wingFrame: ['ORNAMENTS_ITEM', '渡鸦之翼头像框', 'frame/wing', '渡鸦只为老朋友停留。'],
} satisfies Record<string, ItemRow>;

export type ItemName = keyof typeof ITEMS;

const ITEM_NAMES = Object.keys(ITEMS) as ItemName[];
const FIRST_ITEM_ID = 8100;
const DRESS_IDS: Partial<Record<ItemName, number>> = REWARD_ORNAMENTS;
const DURATIONS: Partial<Record<ItemName, number>> = { wingFrame: 30 * 86_400 };

export function itemPicture(world: World, name: ItemName): string {
  const [kind, file] = ITEMS[name][2].split('/');
  return pictureUrl(world.baseUrl, kind as PictureKind, file);
}

function rewardItem(world: World, name: ItemName, itemcount: number): ActRewardItem {
  const [itemtype, itemname, , itemdesc] = ITEMS[name];
  return {
    itemid: DRESS_IDS[name] ?? FIRST_ITEM_ID + ITEM_NAMES.indexOf(name),
    itemtype,
    itemname,
    itempic: itemPicture(world, name),
    itemcount,
    itemdesc,
    during: DURATIONS[name] ?? -1,
  };
}

/** How many of each item, in display order. */
export type Contents = Partial<Record<ItemName, number>>;

export function rewardGroup(world: World, groupid: string, contents: Contents): ActRewardGroup {
  const items = Object.entries(contents).map(([name, count]) =>
    rewardItem(world, name as ItemName, count),
  );
  return { groupid, items };
}
