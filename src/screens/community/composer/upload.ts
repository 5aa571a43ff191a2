import { MEDIA_TYPE } from '@/core/enums/content';
import { log } from '@/core/log';
import type { MediaFile } from '@/core/mediaFile';
import type { UploadTicket } from '@/core/records/account';
import { FILE_PICKER_SIZE_LIMIT, newFile } from '@/core/upload';
import {
  findUpload,
  getCreateNewsInfo,
  getDraftId,
  getGallery,
  pushNewsInfoMedias,
  setGallery,
  setUploadStatus,
  updateNewsInfo,
  type GalleryEntry,
} from '@/store/slices/newsCreate';
import { store } from '@/store/store';

/** The picked file of an entry; a link's pictures have none. */
export const fileOf = ({ extra }: Pick<GalleryEntry, 'extra'>) =>
  extra?.media ? (JSON.parse(extra.media) as MediaFile) : undefined;

/** What shows an entry on this phone. */
export const addressOf = (entry: Pick<GalleryEntry, 'extra' | 'url'>) =>
  fileOf(entry)?.uri || entry.url;

/** Entries are told apart by their names, so a second file of a name gets one of its own. */
function freeName(name: string, taken: Set<string>) {
  let free = name;
  for (let count = 2; taken.has(free); count++) free = `${count}-${name}`;
  taken.add(free);
  return free;
}

export function toEntries(
  files: MediaFile[],
  gallery: readonly GalleryEntry[],
  toUrl: (file: MediaFile) => string = () => '',
): GalleryEntry[] {
  const taken = new Set(gallery.map(({ name }) => name));
  return files.map((file) => ({
    name: freeName(file.fileName || String(Date.now()), taken),
    url: toUrl(file),
    status: 'loading',
    isOverSize: (file.fileSize ?? 0) > FILE_PICKER_SIZE_LIMIT,
    extra: {
      w: String(file.width ?? ''),
      h: String(file.height ?? ''),
      media: JSON.stringify(file),
    },
  }));
}

/** Uploads an entry into its draft, wherever the player is by then. It ends when the entry is removed. */
export async function uploadEntry({ name, extra }: GalleryEntry, ticket?: UploadTicket | null) {
  const draftId = getDraftId(store.getState());
  const find = () => findUpload(store.getState(), draftId, name);
  const transfer = new AbortController();
  const unsubscribe = store.subscribe(() => {
    if (!find()) transfer.abort();
  });
  try {
    const reply = await newFile({
      media: fileOf({ extra })!,
      filePickerInfo: ticket,
      signal: transfer.signal,
    });
    if (!reply) throw new Error('not uploaded');
    // Pressing twice for a second try uploads twice.
    if (find()?.status === 'done') return;
    const media = { url: reply.url, name, extra: { ...extra, videoCover: reply.videoCover ?? '' } };
    if (find()) store.dispatch(pushNewsInfoMedias(media, draftId));
    store.dispatch(setUploadStatus({ name, status: 'done' }, draftId));
  } catch (error) {
    log.info('upload', name, error);
    store.dispatch(setUploadStatus({ name, status: 'error' }, draftId));
  } finally {
    unsubscribe();
  }
}

/** Takes a file out of the draft, uploaded or not. */
export function removeEntry(name: string) {
  const state = store.getState();
  const gallery = getGallery(state).filter((entry) => entry.name !== name);
  const { medias, newsType } = getCreateNewsInfo(state);
  store.dispatch(setGallery(gallery));
  store.dispatch(
    updateNewsInfo({
      medias: medias.filter((media) => media.name !== name),
      newsType: gallery.length ? newsType : MEDIA_TYPE.WORD,
    }),
  );
}

/** Why the draft can't be published as it is, or nothing. */
export function uploadProblem(gallery: readonly GalleryEntry[]) {
  if (gallery.some(({ isOverSize }) => isOverSize)) return '有文件超过20M，请重新选择后再发布';
  if (gallery.some(({ status }) => status === 'error')) {
    return '有文件上传失败，请重试或删除后再发布';
  }
  return gallery.some(({ status }) => status === 'loading') ? '文件上传中，请稍后再发布' : '';
}
