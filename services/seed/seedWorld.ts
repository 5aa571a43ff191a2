import type { World } from '../world/types';
import { seedAccounts } from './accounts';
import { seedCommunity } from './community';

/** Fills an empty world; each domain adds its own part here. */
export function seedWorld(world: World): void {
  seedAccounts(world);
  seedCommunity(world);
  // What happened before the start was noticed long ago, except the last hours.
  for (const aid of world.notices.keys()) {
    const seen = world.startedAt - 6 * 3_600_000;
    world.noticesReadAt.set(aid, new Map([1, 2, 7, 12, 14, 16, 100].map((type) => [type, seen])));
  }
}
