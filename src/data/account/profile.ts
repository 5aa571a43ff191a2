import { useQuery } from '@tanstack/react-query';

import { CATEGORY } from '@/core/enums/content';
import { queryClient } from '@/core/queries';
import type { UserProfile } from '@/core/records/account';
import { getUserInfoByAppuid } from '@/data/account/commands';
import { userTimelineKey } from '@/data/builds/userTimelines';
import { getAppUid, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

/** Replaces the stored account record, unless the account changed while the reply was under way. */
export function storeOwnProfile(profile: UserProfile | null | undefined): void {
  if (!profile || profile.appuid !== getAppUid(store.getState())) return;
  store.dispatch(setUserInfo(profile));
  // The user's page is open beneath the editors, and its posts show their author.
  for (const category of [CATEGORY.NEWS, CATEGORY.BD]) {
    const queryKey = userTimelineKey(String(profile.appuid), category);
    void queryClient.invalidateQueries({ queryKey });
  }
}

/** The account record of another player. An empty id asks for nothing. */
export const useOtherProfile = (appuid: string) =>
  useQuery({
    queryKey: ['user_otherinfo', appuid],
    queryFn: async () => {
      const profile = await getUserInfoByAppuid(appuid);
      if (!profile?.appuid) throw new Error(`The profile of ${appuid} could not be loaded.`);
      return profile;
    },
    enabled: !!appuid,
  });
