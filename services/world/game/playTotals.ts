/*
 * Filters a role's battles of one kind by period and condenses them into a count, the shortest
 * time and damage figures.
 */
import type { GameRole } from '../../../src/core/records/account';
import type { World } from '../types';
import { battlesOf, type BattleKind } from './battles';
import { within, type Period } from './calendar';
import { sum } from './numbers';

export function playTotals(world: World, role: GameRole, kind: BattleKind, period: Period) {
  const battles = within(battlesOf(world, role, kind), period);
  const cumulativeDamage = sum(battles, ({ me }) => me.damage);
  // Without battles `Math.min` would give Infinity and the average would divide by 0, hence the
  // two fallbacks.
  return {
    times: battles.length,
    minTime: battles.length ? Math.min(...battles.map(({ seconds }) => seconds)) : 0,
    cumulativeDamage,
    averageDamage: Math.round(cumulativeDamage / (battles.length || 1)),
  };
}
