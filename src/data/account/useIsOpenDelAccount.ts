import { useQuery } from '@tanstack/react-query';

import { getIsOpenDelAccount } from '@/data/account/deletion';
import { isIos } from '@/platform/platformName';

/** Whether the app offers to delete the account: on iOS only, and while the server says so. */
export function useIsOpenDelAccount(): boolean {
  const { data } = useQuery({
    queryKey: ['accountdel_open_check'],
    queryFn: async () => (await getIsOpenDelAccount())?.data?.open === true,
    enabled: isIos,
    gcTime: 0,
  });
  return data === true;
}
