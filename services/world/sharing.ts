import type { DailyRankSwitch, SharedDataKind } from '../../src/core/records/sharing';
import { domainData } from './domainData';
import type { World } from './types';

const saved = (world: World) =>
  domainData(world, 'sharing', () => new Map<string, DailyRankSwitch>());

/** What an account shares with the daily boards. Login accounts begin with nothing; everybody else shares all. */
export function sharingOf(world: World, aid: string): DailyRankSwitch {
  const player = world.players.get(aid);
  const on = player?.login ? 0 : 1;
  const uids = on ? (player?.roles.map(({ uid }) => uid) ?? []) : [];
  const initial = { dailyReport: on, fuben: on, equipment: on, hellfire: on, warSong: on, uids };
  return saved(world).get(aid) ?? initial;
}

export function setSharing(world: World, aid: string, record: DailyRankSwitch): void {
  saved(world).set(aid, record);
}

/** Whether a role is on the daily boards of one kind of data, or of any. */
export function isRoleShared(world: World, uid: number, kind?: SharedDataKind): boolean {
  const owner = [...world.players.values()].find(({ roles }) => roles.some((r) => r.uid === uid));
  // Roles that only fill the boards have no account to opt out with.
  if (!owner) return true;
  const sharing = sharingOf(world, owner.aid);
  return sharing.dailyReport === 1 && !!sharing.uids?.includes(uid) && (!kind || !!sharing[kind]);
}
