import type { World } from '../types';

// Entries of the seeded world for tests and screenshots.

export const sampleBuildPost = (world: World) => world.posts.get('build16')!;
export const sampleRankedBuildPost = (world: World) => world.posts.get('ranked401')!;
export const sampleSecretSkillPost = (world: World) => world.posts.get('miji1')!;

/** The first account's default role. */
export const sampleOwnRole = (world: World) => world.players.get('10001')!.roles[0];

/** Another player, whose role has two weapons, a guild and records. */
export function sampleOtherPlayer(world: World) {
  const { profile, roles } = world.players.get('20012')!;
  return { appuid: profile.appuid, role: roles[0] };
}
