import { DUNGEON_MODES } from '../../../../src/core/enums/dungeon';

/** [name, scene]; the weekly report counts the runs of the first. */
export const DUNGEONS = [
  ['疯王Calvrek', 'throne-ember'],
  ['霜喉深井', 'cavern-frost'],
  ['被遗忘的墓园', 'graves-moon'],
  ['炽焰熔炉', 'forge-night'],
  ['雾林祭坛', 'altar-moss'],
  ['血誓之门', 'gate-sealed'],
] as const;

/** [name, picture, trophy's picture], in the order in which they are fought. */
export const BOSSES = [
  ['长角守门人', 'horn-ash', 'key'],
  ['深渊猎犬', 'hound-blood', 'rune'],
  ['霜喉女王', 'queen-frost', 'shard'],
  ['盘塔古龙', 'dragon-moss', 'feather'],
  ['余烬之王', 'king-ember', 'crown'],
] as const;

export const BOSS_MODES = DUNGEON_MODES.slice(1, 5);

export const WARBANDS =
  '烬月先锋 不灭营火 屠龙小分队 今晚必过 霜喉遗民 六个铁罐头 渡鸦信使团 下班开荒组 灰港夜航 先吃饭再打 慢慢来比较快 新芽'.split(
    ' ',
  );

/** The battleground's ladder: [name, medal], 600 points apart. */
export const LADDER = [
  ['青铜', 'bronze'],
  ['白银', 'silver'],
  ['黄金', 'gold'],
  ['铂金', 'platinum'],
  ['烬火', 'ember'],
  ['传奇', 'crown'],
] as const;

export const RIVAL_GUILDS = '铁潮同盟 荆棘王庭 北境孤军 沉星阁 白骨议会 逐日者 风暴之子'.split(' ');

/** [name, scene] */
export const MAPS = [
  ['灰港', 'harbour-dusk'],
  ['雾林深处', 'wood-mist'],
  ['白骨荒原', 'graves-moon'],
  ['毒沼', 'swamp-moss'],
  ['渡鸦岭', 'bridge-gorge'],
  ['霜喉峡谷', 'pass-snow'],
  ['余烬之巅', 'volcano-fire'],
] as const;

/** [name, how many there are] */
export const MONSTER_GRADES = [
  ['普通怪物', 96],
  ['精英怪物', 48],
  ['首领怪物', 20],
] as const;

export const FISH_KINDS = [
  ['河湖鱼类', 24],
  ['近海鱼类', 18],
  ['冰原鱼类', 12],
  ['熔岩鱼类', 8],
] as const;
