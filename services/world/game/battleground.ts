import type { GameRole } from '../../../src/core/records/account';
import type { HolyBattleDetail } from '../../../src/core/records/battles';
import type { HolyBattleRecord, HolyRank } from '../../../src/core/records/scores';
import { pictureUrl } from '../../media/catalog';
import type { World } from '../types';
import { battlesOf, type Played } from './battles';
import { CAMPS, siegeDetail } from './fighters';
import { roundTo, sum } from './numbers';
import { fromRecordId, recordId } from './recordId';
import { isVeteran, progressOf } from './roles';
import { LADDER } from './texts/places';

const POINTS_PER_RANK = 600;
const POINTS_PER_STAR = 120;

const isWon = ({ side, winner }: Played) => side === winner;

const pointsFor = (match: Played) =>
  (isWon(match) ? 22 : -16) + Math.min(8, Math.round(match.me.counts!.kda));

/** The score that a role began the season with, plus the points of these matches. */
export const scoreAfter = (role: GameRole, matches: Played[]) =>
  isVeteran(role) ? 300 + Math.round(progressOf(role) * 2500) + sum(matches, pointsFor) : 0;

/** The top rank has no stars. */
export function rankAt(world: World, score: number): Required<HolyRank> {
  const step = Math.min(LADDER.length - 1, Math.floor(score / POINTS_PER_RANK));
  const [rankName, medal] = LADDER[step];
  const hasStars = score > 0 && step < LADDER.length - 1;
  return {
    icon: pictureUrl(world.baseUrl, 'medal', medal),
    rankName,
    subRank: hasStars ? 1 + Math.floor((score % POINTS_PER_RANK) / POINTS_PER_STAR) : 0,
    score,
  };
}

export function battlegroundStanding(world: World, role: GameRole) {
  const matches = battlesOf(world, role, 'match');
  return {
    ...rankAt(world, scoreAfter(role, matches)),
    totalCount: matches.length,
    winRate: roundTo((100 * matches.filter(isWon).length) / (matches.length || 1), 2),
  };
}

export const matchRow = (match: Played): HolyBattleRecord => ({
  _id: recordId(match.id, match.me.role),
  isWin: isWon(match),
  camp: CAMPS[match.side],
  ts: match.start + match.seconds,
  isTheBest: match.me.isTheBest,
  ...match.me.counts,
});

export function matchDetail(world: World, id: unknown): HolyBattleDetail | undefined {
  const { battleId, role } = fromRecordId(world, id);
  const matches = role ? battlesOf(world, role, 'match') : [];
  const at = matches.findIndex((match) => match.id === battleId);
  if (!role || at < 0) return undefined;
  return {
    ...siegeDetail(world, matches[at], matches[at].side),
    ...rankAt(world, scoreAfter(role, matches.slice(at))),
    add_score: pointsFor(matches[at]),
  };
}
