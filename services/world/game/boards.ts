import type { GameRole } from '../../../src/core/records/account';
import type {
  BattleRankItem,
  DailyRankItem,
  DailyRankType,
} from '../../../src/core/records/boards';
import type { RiftRecord } from '../../../src/core/records/scores';
import type { SharedDataKind } from '../../../src/core/records/sharing';
import { isRoleShared } from '../sharing';
import type { World } from '../types';
import { battlegroundStanding } from './battleground';
import { battlesOf, warbands, type BattleKind, type Played } from './battles';
import { TODAY, week, within } from './calendar';
import { itemsIn } from './drops';
import { guildOf } from './guilds';
import { highestFirst, roundTo } from './numbers';
import { playTotals } from './playTotals';
import { ownerOf, veterans } from './roles';
import { bossStep, venueOf } from './runs';

interface Entry<Row> {
  /** Whose row it is. */
  roles: GameRole[];
  value: number;
  row: Row;
}

export interface Board<Row> {
  rows: Row[];
  selfItem?: Row;
}

/** Equal values share a place. */
function board<Row>(entries: Entry<Row>[], viewer: GameRole): Board<Row & { rank: number }> {
  const sorted = highestFirst(entries, ({ value }) => value);
  const placeOf = (own: number) => sorted.findIndex(({ value }) => value === own) + 1;
  const rows = sorted.map(({ row, value }) => ({ ...row, rank: placeOf(value) }));
  const own = sorted.findIndex(({ roles }) => roles.some(({ uid }) => uid === viewer.uid));
  return { rows, selfItem: rows[own] };
}

/** This week's run that went furthest; of equal ones the fastest. */
function bestRun(world: World, role: GameRole, kind: BattleKind, reach: (run: Played) => number) {
  const value = (run: Played) => reach(run) * 10_000 - run.seconds;
  const [run] = highestFirst(within(battlesOf(world, role, kind), week(0)), value);
  return run ? [{ run, value: value(run) }] : [];
}

const player = ({ name, feature }: GameRole) => ({ name, headImage: feature });

export const riftBoard = (world: World, viewer: GameRole): Board<BattleRankItem> =>
  board(
    veterans(world).flatMap((role) =>
      bestRun(world, role, 'rift', ({ level }) => level).map(({ run, value }) => ({
        roles: [role],
        value,
        row: { ...player(role), level: run.level, costTime: run.seconds },
      })),
    ),
    viewer,
  );

export function riftStanding(world: World, role: GameRole): RiftRecord {
  const { rows, selfItem } = riftBoard(world, role);
  if (!selfItem) return { rank: 0, level: 0, costTime: 0 };
  const { rank, level = 0, costTime } = selfItem;
  const lower = rows.filter((row) => row.level! < level).length;
  return { rank, level, costTime, surpassPercent: roundTo((100 * lower) / rows.length, 0) };
}

export const warbandBoard = (world: World, viewer: GameRole): Board<BattleRankItem> =>
  board(
    warbands(world).flatMap(({ name, members }) =>
      bestRun(world, members[0], 'boss', bossStep).map(({ run, value }) => ({
        roles: members,
        value,
        row: {
          name,
          captainName: members[0].name,
          levelName: venueOf(run).modeText,
          bossName: venueOf(run).name,
          costTime: run.seconds,
        },
      })),
    ),
    viewer,
  );

export const battlegroundBoard = (world: World, viewer: GameRole): Board<BattleRankItem> =>
  board(
    veterans(world).map((role) => {
      const { score, rankName, winRate } = battlegroundStanding(world, role);
      return { roles: [role], value: score, row: { ...player(role), score, rankName, winRate } };
    }),
    viewer,
  );

type DailyValue = [shared: SharedDataKind, value: (world: World, role: GameRole) => number];

const dropped = (field: 'orangeNum' | 'greenNum'): DailyValue => [
  'equipment',
  (world, role) => itemsIn(world, role, TODAY)[field],
];

const KINDS = { fuben: 'dungeon', hellfire: 'boss', warSong: 'match' } as const;

const played = (
  shared: keyof typeof KINDS,
  field: keyof ReturnType<typeof playTotals>,
): DailyValue => [shared, (world, role) => playTotals(world, role, KINDS[shared], TODAY)[field]];

const DAILY_VALUES: Record<DailyRankType, DailyValue> = {
  orangeNum: dropped('orangeNum'),
  greenNum: dropped('greenNum'),
  fubenTimes: played('fuben', 'times'),
  fubenDamage: played('fuben', 'cumulativeDamage'),
  fubenAverageDamage: played('fuben', 'averageDamage'),
  hellfireTimes: played('hellfire', 'times'),
  hellfireDamage: played('hellfire', 'cumulativeDamage'),
  hellfireAverageDamage: played('hellfire', 'averageDamage'),
  warSongTimes: played('warSong', 'times'),
  warSongDamage: played('warSong', 'cumulativeDamage'),
  warSongAverageDamage: played('warSong', 'averageDamage'),
};

export const isDailyRankType = (type: unknown): type is DailyRankType =>
  Object.hasOwn(DAILY_VALUES, String(type));

/** Today's board among the roles that share this kind of data, or among those of the viewer's guild. */
export function dailyBoard(
  world: World,
  viewer: GameRole,
  type: DailyRankType,
  isGuildOnly: boolean,
): Board<DailyRankItem> {
  const [shared, valueOf] = DAILY_VALUES[type];
  const entry = (role: GameRole) => {
    const score = valueOf(world, role);
    const appuid = ownerOf(world, role.uid)?.profile.appuid;
    return { roles: [role], value: score, row: { ...player(role), appuid, score } };
  };
  const roles = isGuildOnly ? (guildOf(world, viewer)?.members ?? []) : veterans(world);
  const entries = roles.filter(({ uid }) => isRoleShared(world, uid, shared)).map(entry);
  const { rows, selfItem } = board(
    entries.filter(({ value }) => value > 0),
    viewer,
  );
  return { rows, selfItem: selfItem ?? { ...entry(viewer).row, rank: -1 } };
}
