import { byFans } from './relations';
import type { World } from './types';

/** Ids of the players whose name or number contains the text, the best known first. */
export function searchPlayers(world: World, text: string): string[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return [];
  return byFans(world)
    .filter(({ aid, profile }) => aid === wanted || profile.nickname.toLowerCase().includes(wanted))
    .map(({ aid }) => aid);
}
