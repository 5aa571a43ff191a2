import { stripJpegMetadata } from '@/core/jpegMetadata';
import type { MediaFile } from '@/core/mediaFile';

/** Adds a local file to a form, a JPEG without its metadata. It leaves nothing to clean up. */
export async function appendFile(form: FormData, field: string, name: string, media: MediaFile) {
  const content = await (await fetch(media.uri)).blob();
  const isPicture = media.type.startsWith('image/');
  const clean = isPicture
    ? stripJpegMetadata(new Uint8Array(await content.arrayBuffer()))
    : undefined;
  form.append(field, new Blob([clean ?? content], { type: media.type }), name);
  return () => {};
}

/** A browser sets the user agent and origin itself. */
export const uploadHeaders = (): Record<string, string> => ({});
