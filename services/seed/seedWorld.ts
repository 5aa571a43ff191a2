/*
 * Fills one world by running the seed parts in a fixed order, then sets the times up to which
 * notices count as read. The order matters: seedPersonal, for one, needs account 10001 and a
 * suitable post to exist already.
 */
import type { World } from '../world/types';
import { seedAccounts } from './accounts';
import { seedArticles } from './articles';
import { seedBuilds } from './builds';
import { seedCommunity } from './community';
import { seedContest } from './contest';
import { seedEdgeCases } from './edgeCases';
import { seedEvents, seedFestival } from './events';
import { seedGame } from './game';
import { seedConfig } from './gameConfig';
import { seedMessages } from './messages';
import { seedPersonal } from './personal';
import { seedWelfare } from './welfare';

const READ_HOURS_AGO = 5;

/** Fills an empty world; each domain adds its own part here. */
export function seedWorld(world: World): void {
  seedAccounts(world);
  seedConfig(world);
  seedCommunity(world);
  seedEvents(world);
  seedEdgeCases(world);
  seedBuilds(world);
  seedArticles(world);
  seedMessages(world);
  seedWelfare(world);
  seedGame(world);
  seedPersonal(world);
  seedContest(world);
  seedFestival(world);

  const seen = world.startedAt - READ_HOURS_AGO * 3_600_000;
  // Comes last because it covers just the accounts that have an entry in world.notices by now.
  // Each gets a Map of its own.
  for (const aid of world.notices.keys()) {
    world.noticesReadAt.set(aid, new Map([1, 2, 7, 12, 14, 16, 100].map((type) => [type, seen])));
  }
}
