import type { MediaFile } from '@/core/mediaFile';

/** Adds a local file to a form; a browser reads it first. */
export async function appendFile(form: FormData, field: string, name: string, media: MediaFile) {
  const content = await (await fetch(media.uri)).blob();
  form.append(field, new Blob([content], { type: media.type }), name);
}

/** A browser names itself and its origin. */
export const uploadHeaders = (): Record<string, string> => ({});
