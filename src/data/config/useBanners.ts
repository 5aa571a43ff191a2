import { usePost } from '@/core/queries';
import type { Banner } from '@/core/records/config';

/** The banners of one category; every category shares one request. */
export function useBanners(category: string) {
  const { data, refetch } = usePost<{ rows?: Banner[] } | null>(
    { url: 'banner_get' },
    // A refused refresh brings nothing, and takes nothing away.
    { structuralSharing: (before, loaded) => loaded ?? before ?? null },
  );
  return { banners: data?.rows?.filter((row) => row.category === category) ?? [], refetch };
}
