import type { GameRole } from '@/core/records/account';
import { useLatestRole } from '@/data/records/latestRole';
import { useScoreRole } from '@/hooks/useScoreRole';

/** The role that a report is about: the player's current one, or another player's latest. */
export function useCurRole(appuid?: number, type?: string): GameRole | undefined {
  const { currentRole } = useScoreRole();
  const latest = useLatestRole(appuid);
  return (type === 'my' ? currentRole : latest.data) ?? undefined;
}
