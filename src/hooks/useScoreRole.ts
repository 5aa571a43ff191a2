import { useCurrentRole } from '@/hooks/useCurrentRole';

/** The player's role that the records and the welfare tab are about. */
export const useScoreRole = () => ({ currentRole: useCurrentRole('score') });
