import type { TimelineMedia } from '@/core/records/social';

/** A picked or captured file. Drafts store it as JSON, so it holds only a URI, no file object. */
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

/** The picked file behind a post's picture or video; those from a link have none. */
export const fileOf = ({ extra }: Pick<TimelineMedia, 'extra'>) =>
  extra?.media ? (JSON.parse(extra.media) as MediaFile) : undefined;

const PUBLIC_FIELDS = ['fileName', 'fileSize', 'type', 'width', 'height', 'duration'] as const;

/** The media as sent to the server: without the picked files' paths and metadata. */
export function toPublishedMedias(medias: readonly TimelineMedia[]): TimelineMedia[] {
  return medias.map((entry) => {
    const file = fileOf(entry);
    if (!file) return entry;
    const media = JSON.stringify(
      Object.fromEntries(PUBLIC_FIELDS.map((field) => [field, file[field]])),
    );
    return { ...entry, extra: { ...entry.extra, media } };
  });
}
