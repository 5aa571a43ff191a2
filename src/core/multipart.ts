import type { MediaFile } from '@/core/mediaFile';
import { UPLOAD_ORIGIN } from '@/core/settings';
import { getAppUserAgent } from '@/core/userAgent';

/** Adds a local file to a form; the phone reads it from its address while sending. */
export async function appendFile(form: FormData, field: string, name: string, media: MediaFile) {
  form.append(field, { uri: media.uri, name, type: media.type } as unknown as Blob);
}

export const uploadHeaders = (): Record<string, string> => ({
  origin: UPLOAD_ORIGIN,
  'User-Agent': getAppUserAgent(),
});
