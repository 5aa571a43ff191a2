import type { World } from '../types';
import { matchRow } from './battleground';
import { battlesOf } from './battles';
import { towerWeeks } from './curseTower';
import { warWeeks } from './guildWars';

// Entries of the seeded world for tests and screenshots.

export const sampleBuildPost = (world: World) => world.posts.get('build16')!;
export const sampleSecretSkillPost = (world: World) => world.posts.get('miji1')!;

/** The first account's default role. */
export const sampleOwnRole = (world: World) => world.players.get('10001')!.roles[0];

/** Another player, whose role has two weapons, a guild and records. */
export function sampleOtherPlayer(world: World) {
  const { profile, roles } = world.players.get('20012')!;
  return { appuid: profile.appuid, role: roles[0] };
}

/** The id of one battle of each kind in the records of `sampleOwnRole`. */
export function sampleBattles(world: World) {
  const role = sampleOwnRole(world);
  const warBattles = warWeeks(world, role).flatMap(({ firstMatch }) => firstMatch?.matchList ?? []);
  return {
    uid: role.uid,
    dungeon: battlesOf(world, role, 'dungeon').find(({ sides }) => sides[0].length === 4)!.id,
    boss: battlesOf(world, role, 'boss')[0].id,
    match: matchRow(battlesOf(world, role, 'match')[0])._id,
    guildWar: warBattles.find(({ participated }) => participated)!._id,
    tower: towerWeeks(world, role)[0].items![0]._id,
  };
}
