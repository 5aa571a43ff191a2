import { fileOf, type MediaFile } from '@/core/mediaFile';
import { FILE_PICKER_SIZE_LIMIT } from '@/core/upload';
import type { GalleryEntry } from '@/store/slices/newsCreate';

/** The URI that displays an entry on this device. */
export const addressOf = (entry: Pick<GalleryEntry, 'extra' | 'url'>) =>
  fileOf(entry)?.uri || entry.url;

/** Entries are identified by name, so a duplicate name is made unique. */
function freeName(name: string, taken: Set<string>) {
  let free = name;
  for (let count = 2; taken.has(free); count++) free = `${count}-${name}`;
  taken.add(free);
  return free;
}

export function toEntries(
  files: MediaFile[],
  gallery: readonly GalleryEntry[],
  isVideo: boolean,
): GalleryEntry[] {
  const taken = new Set(gallery.map(({ name }) => name));
  return files.map((file) => ({
    name: freeName(file.fileName || String(Date.now()), taken),
    url: isVideo ? file.uri : '',
    status: 'loading',
    isOverSize: (file.fileSize ?? 0) > FILE_PICKER_SIZE_LIMIT,
    extra: {
      w: String(file.width ?? ''),
      h: String(file.height ?? ''),
      media: JSON.stringify(file),
    },
  }));
}

/** Why a post with these files can't be published yet; nothing when it can. */
export function uploadProblem(gallery: readonly GalleryEntry[]) {
  if (gallery.some(({ isOverSize }) => isOverSize)) return '有文件超过20M，请重新选择后再发布';
  if (gallery.some(({ status }) => status === 'error')) {
    return '有文件上传失败，请重试或删除后再发布';
  }
  return gallery.some(({ status }) => status === 'loading') ? '文件上传中，请稍后再发布' : '';
}
