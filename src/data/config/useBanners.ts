import { FOR_EVERYBODY, usePost } from '@/core/queries';
import type { Banner } from '@/core/records/config';

export const BANNERS_COMMAND = 'banner_get';

/** The banners of one category; every category shares one request. */
export function useBanners(category: string) {
  const { data, isPending, refetch } = usePost<{ rows?: Banner[] } | null>(
    { url: BANNERS_COMMAND },
    // A refused refresh keeps the cached banners.
    { structuralSharing: (before, loaded) => loaded ?? before ?? null, meta: FOR_EVERYBODY },
  );
  const rows = Array.isArray(data?.rows) ? data.rows : [];
  return { banners: rows.filter((row) => row?.category === category), isPending, refetch };
}
