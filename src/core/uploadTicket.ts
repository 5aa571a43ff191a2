import { ECode } from '@/core/enums/replyCode';
import type { UploadTicket } from '@/core/records/account';
import { basePost } from '@/core/request';

async function fetchTicket(url: string): Promise<UploadTicket | null> {
  try {
    const { code, data } = await basePost<UploadTicket>({ url });
    return (code === ECode.OK && data) || null;
  } catch {
    return null;
  }
}

/** A ticket for files that are reviewed before anybody sees them; null on failure. */
export const getFilepickerToken = () => fetchTicket('filepicker_token');

/** A ticket for files that skip the review. */
export const getFilepickerTokenPass = () => fetchTicket('filepicker_token_bd');
