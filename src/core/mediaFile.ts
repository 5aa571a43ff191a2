import type { TimelineMedia } from '@/core/records/social';

/** A picked or captured file. Drafts keep it as JSON text, so it holds no file object, only its address. */
export interface MediaFile {
  /** In a browser a "blob:" or "data:" address. */
  uri: string;
  /** MIME type. */
  type: string;
  fileName?: string | null;
  /** Bytes. */
  fileSize?: number;
  width?: number;
  height?: number;
  /** Seconds. */
  duration?: number | null;
}

const PUBLIC_FIELDS = ['fileName', 'fileSize', 'type', 'width', 'height', 'duration'] as const;

/** The media as they may leave the phone: without the paths and the metadata of the picked files. */
export function toPublishedMedias(medias: readonly TimelineMedia[]): TimelineMedia[] {
  return medias.map((entry) => {
    if (!entry.extra?.media) return entry;
    const file = JSON.parse(entry.extra.media) as Partial<MediaFile>;
    const media = JSON.stringify(
      Object.fromEntries(PUBLIC_FIELDS.map((field) => [field, file[field]])),
    );
    return { ...entry, extra: { ...entry.extra, media } };
  });
}
