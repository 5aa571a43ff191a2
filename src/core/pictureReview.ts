import { baseGet } from '@/core/request';
import { FILE_SERVICE_DOMAIN } from '@/core/settings';
import { getAppUserAgent } from '@/core/userAgent';
import { isOnDomain } from '@/core/webAddress';

/** Why a picture did not load: users' pictures are withheld while under review and once refused. */
export type PictureFailure = 'VERIFYING' | 'REFUSED' | 'ERROR';

const FAILURE_OF_STATUS: Record<number, PictureFailure> = { 2: 'VERIFYING', 3: 'REFUSED' };

export async function getPictureFailure(uri?: string): Promise<PictureFailure> {
  if (!uri || !isOnDomain(uri, FILE_SERVICE_DOMAIN)) return 'ERROR';
  try {
    const reply = await baseGet<{ review_status?: number } | null>({
      url: `${uri.split('?')[0]}/review_status`,
      options: { headers: { 'User-Agent': getAppUserAgent() } },
    });
    return FAILURE_OF_STATUS[reply?.review_status ?? 0] ?? 'ERROR';
  } catch {
    return 'ERROR';
  }
}
