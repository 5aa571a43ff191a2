import type { SocialUserExtra } from '@/core/records/social';
import { useAppSelector } from '@/store/hooks';
import { getDefaultRole, getUserInfo } from '@/store/slices/user';

/** The `extra` text of the user's own record, for what the app puts into its lists before the service sends it. */
export function useUserExtra() {
  const user = useAppSelector(getUserInfo);
  const role = useAppSelector(getDefaultRole);
  const extra: SocialUserExtra = {
    headPhotoFrame: user?.headPhotoFrame,
    tailIcon: user?.tailIcon,
    ...(role?.careerId ? { roleLevel: role.lv ?? 0, roleGodLevel: role.godLv ?? 0 } : undefined),
  };
  return JSON.stringify(extra);
}
