import type { GameRole } from '@/core/records/account';
import { useLatestRole } from '@/data/records/latestRole';
import { useCurrentRole } from '@/hooks/useCurrentRole';

/** The role that a report is about: the player's current one, or another player's latest. */
export function useCurRole(appuid?: number, type?: string): GameRole | undefined {
  const currentRole = useCurrentRole('score');
  const latest = useLatestRole(appuid);
  return (type === 'my' ? currentRole : latest.data) ?? undefined;
}
