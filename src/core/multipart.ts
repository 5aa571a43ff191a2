import { File, Paths } from 'expo-file-system';

import { stripJpegMetadata } from '@/core/jpegMetadata';
import { log } from '@/core/log';
import type { MediaFile } from '@/core/mediaFile';
import { UPLOAD_ORIGIN } from '@/core/settings';
import { getAppUserAgent } from '@/core/userAgent';

let copies = 0;

/** A JPEG's copy without its metadata; nothing for other files, and when that fails. */
async function writeCleanCopy({ uri, type }: MediaFile) {
  if (!type.startsWith('image/')) return undefined;
  try {
    const clean = stripJpegMetadata(await new File(uri).bytes());
    if (!clean) return undefined;
    const copy = new File(Paths.cache, `upload-${Date.now()}-${++copies}.jpg`);
    copy.write(clean);
    return copy;
  } catch (error) {
    log.info('photo metadata', error);
    return undefined;
  }
}

/**
 * Adds a local file to a form, a JPEG without its metadata. The phone reads it from its address while sending: call the
 * result afterwards to clean up.
 */
export async function appendFile(form: FormData, field: string, name: string, media: MediaFile) {
  const copy = await writeCleanCopy(media);
  form.append(field, { uri: (copy ?? media).uri, name, type: media.type } as unknown as Blob);
  return () => {
    if (copy?.exists) copy.delete();
  };
}

export const uploadHeaders = (): Record<string, string> => ({
  origin: UPLOAD_ORIGIN,
  'User-Agent': getAppUserAgent(),
});
