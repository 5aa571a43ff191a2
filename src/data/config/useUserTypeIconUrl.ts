import { useAppSelector } from '@/store/hooks';
import { getUserTypeIconConfig } from '@/store/slices/appConfig';

type Flags = Record<string, unknown>;

/** The badge of the user's first type that has one. */
export const findUserTypeIcon = (icons: Record<string, string>, flags: Flags | null = {}) =>
  Object.entries(flags ?? {})
    .filter(([, value]) => value === '1')
    .map(([flag]) => icons[flag])
    .find(Boolean);

/** URL of the badge on a user's avatar, or nothing. */
export function useUserTypeIconUrl({ userConfigServer }: { userConfigServer?: Flags | null }) {
  return findUserTypeIcon(useAppSelector(getUserTypeIconConfig), userConfigServer);
}
