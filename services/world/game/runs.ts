import { DUNGEON_MODES } from '../../../src/core/enums/dungeon';
import type { GameRole } from '../../../src/core/records/account';
import type { CopyBattleDetail } from '../../../src/core/records/battles';
import type { DevilLevel } from '../../../src/core/records/roleData';
import type { CopyRecord, DevilBossRecord, DevilProgress } from '../../../src/core/records/scores';
import { pictureUrl } from '../../media/catalog';
import type { World } from '../types';
import { battlesOf, type Battle, type Played } from './battles';
import { itemDrops } from './drops';
import { battleSide } from './fighters';
import { highestFirst } from './numbers';
import { BOSS_MODES, BOSSES, DUNGEONS } from './texts/places';

/** Where a dungeon or boss run took place. */
export function venueOf({ kind, place, level }: Battle) {
  const [name, picture] = (kind === 'boss' ? BOSSES : DUNGEONS)[place];
  const [mode, modeText] = (kind === 'boss' ? BOSS_MODES : DUNGEON_MODES)[level];
  return { name, picture, mode, modeText };
}

const runFacts = (run: Battle) => ({
  dungeon_name: venueOf(run).name,
  member_num: run.sides[0].length,
  start_time: run.start,
  use_time: run.seconds,
});

export function runRow(world: World, run: Played): CopyRecord {
  const { picture, mode } = venueOf(run);
  const alike = battlesOf(world, run.me.role, run.kind).filter(
    ({ place, level }) => place === run.place && level === run.level,
  );
  return {
    ...runFacts(run),
    _id: run.id,
    dungeon_icon: pictureUrl(world.baseUrl, run.kind === 'boss' ? 'boss' : 'dungeon', picture),
    gamemode: mode,
    isTheBest: alike.every(({ seconds }) => seconds >= run.seconds),
    drop_inventory_list: itemDrops(world, run).map((item) => ({
      inventoryId: item.id,
      inventoryName: item.name,
      inventoryIcon: item.icon,
      inventoryColor: item.color,
      inventoryPosition: item.pos,
    })),
  };
}

export function runDetail(world: World, run: Battle): CopyBattleDetail {
  const { picture, modeText } = venueOf(run);
  const kind = run.kind === 'boss' ? 'bossHeader' : 'dungeonHeader';
  return {
    ...runFacts(run),
    dungeon_icon: pictureUrl(world.baseUrl, kind, picture),
    gamemode: modeText,
    combat_detail: battleSide(world, run.sides[0], run.seconds),
  };
}

/** A boss's place in the order of all bosses of all difficulties. */
export const bossStep = ({ level, place }: Pick<Battle, 'level' | 'place'>) =>
  level * BOSSES.length + place;

const minutesAndSeconds = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map((n) => String(n).padStart(2, '0')).join(':');

/** Difficulties count from 1 on the wire. */
export function bossRecords(world: World, role: GameRole, difficulty: number): DevilBossRecord[] {
  const level = difficulty - 1;
  if (!BOSS_MODES[level]) return [];
  const runs = battlesOf(world, role, 'boss').filter((run) => run.level === level);
  return BOSSES.map(([name, picture, trophy], place) => {
    const clearTimes = runs.filter((run) => run.place === place).map(({ seconds }) => seconds);
    const hasKilled = clearTimes.length > 0;
    return {
      name,
      icon: pictureUrl(world.baseUrl, 'bossCard', picture),
      hasKilled,
      attStr: 1200 + bossStep({ level, place }) * 360,
      minKilledTime: hasKilled ? minutesAndSeconds(Math.min(...clearTimes)) : undefined,
      awardItems: [trophy, 'dust', 'coin'].map((reward) => ({
        icon: pictureUrl(world.baseUrl, 'gear', reward),
        hasObtained: hasKilled,
      })),
    };
  });
}

const furthestRun = (world: World, role: GameRole): Played | undefined =>
  highestFirst(battlesOf(world, role, 'boss'), bossStep)[0];

export function bossProgress(world: World, role: GameRole): DevilProgress {
  const run = furthestRun(world, role);
  if (!run) return {};
  return { ...bossRecords(world, role, run.level + 1)[run.place], gamemode: venueOf(run).modeText };
}

/** A difficulty unlocks with the last boss of the one before. */
export function bossDifficulties(world: World, role: GameRole): DevilLevel[] {
  const run = furthestRun(world, role);
  const next = run ? bossStep(run) + 1 : 0;
  return BOSS_MODES.map(([, name], level) => ({
    level: level + 1,
    name,
    isUnlock: bossStep({ level, place: 0 }) <= next,
  }));
}
