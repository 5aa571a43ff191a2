import { addNotice } from './notices';
import { NOTIFY, type Player, type World } from './types';

function followedBy(world: World, aid: string): Set<string> {
  let set = world.follows.get(aid);
  if (!set) world.follows.set(aid, (set = new Set()));
  return set;
}

export function follow(world: World, aid: string, target: string): void {
  const set = followedBy(world, aid);
  if (aid === target || set.has(target)) return;
  set.add(target);
  addNotice(world, target, { type: NOTIFY.follow, fromAid: aid });
}

export function unfollow(world: World, aid: string, target: string): void {
  world.follows.get(aid)?.delete(target);
}

/** Newest first. */
export function followsOf(world: World, aid: string): string[] {
  return [...(world.follows.get(aid) ?? [])].reverse();
}

export function fansOf(world: World, aid: string): string[] {
  return [...world.follows].filter(([, set]) => set.has(aid)).map(([fan]) => fan);
}

/** The players with the most fans first. */
export function byFans(world: World): Player[] {
  const count = ({ aid }: Player) => fansOf(world, aid).length;
  return [...world.players.values()].sort((a, b) => count(b) - count(a));
}
