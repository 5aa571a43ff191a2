import type { GameRole } from '../../../src/core/records/account';
import { domainData } from '../domainData';
import type { Post, World } from '../types';
import { loadoutOf, type Loadout } from './loadouts';

const builds = (world: World) =>
  domainData(world, 'game-builds', () => new Map<string, { role: GameRole; variant: number }>());

/** Puts one of a role's loadouts behind a build or snapshot id. */
export function addBuild(world: World, id: string, role: GameRole, variant: number): void {
  builds(world).set(id, { role, variant });
}

export function findBuild(world: World, id: unknown): Loadout | undefined {
  const build = builds(world).get(String(id));
  return build && loadoutOf(world, build.role, build.variant);
}

/** Players' builds and the ranked ones, with how often each was saved into the game. */
export function postedBuilds(world: World): { post: Post; loadout: Loadout; uses: number }[] {
  return [...world.posts.values()].flatMap((post) => {
    const loadout = post.extra.buildid && findBuild(world, post.extra.buildid);
    return loadout ? [{ post, loadout, uses: usesOf(post) }] : [];
  });
}

export const usesOf = (post: Post) => Number(post.config_server?.save_action_count ?? 0);
