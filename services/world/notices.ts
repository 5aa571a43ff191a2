import { newId } from './newId';
import type { Notice, World } from './types';

/** Notifies a player of another player's action, never of their own. */
export function addNotice(
  world: World,
  aid: string,
  notice: Omit<Notice, 'id' | 'ts'> & { ts?: number },
): void {
  if (aid === notice.fromAid || !world.players.has(aid)) return;
  const list = world.notices.get(aid) ?? [];
  world.notices.set(aid, list);
  const entry = { ...notice, ts: notice.ts ?? Date.now(), id: newId(world, 'n') };
  list.unshift(entry);
  world.events.emit('notice', aid, entry);
}

/** Newest first, older than `before` (0 = from the newest). */
export function noticesOf(world: World, aid: string, types: number[], before = 0): Notice[] {
  return (world.notices.get(aid) ?? [])
    .filter((n) => types.includes(n.type) && (!before || n.ts < before))
    .sort((a, b) => b.ts - a.ts);
}

/** Type as text -> how many came since the player last read that type. */
export function unreadNotices(world: World, aid: string): Record<string, number> {
  const readAt = world.noticesReadAt.get(aid);
  const counts: Record<string, number> = {};
  for (const { type, ts } of world.notices.get(aid) ?? []) {
    if (ts > (readAt?.get(type) ?? 0)) counts[type] = (counts[type] ?? 0) + 1;
  }
  return counts;
}

export function markNoticesRead(world: World, aid: string, types: number[]): void {
  const readAt = world.noticesReadAt.get(aid) ?? new Map<number, number>();
  world.noticesReadAt.set(aid, readAt);
  for (const type of types) readAt.set(type, Date.now());
}
