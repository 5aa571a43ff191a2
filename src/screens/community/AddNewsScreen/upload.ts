import { MEDIA_TYPE } from '@/core/enums/content';
import { log } from '@/core/log';
import { fileOf } from '@/core/mediaFile';
import type { MediaFile } from '@/core/mediaFile';
import type { UploadTicket } from '@/core/records/account';
import { showToast } from '@/core/toast';
import { newFile } from '@/core/upload';
import { IMAGE_LIMIT } from '@/data/timeline/postLimits';
import {
  findUpload,
  getCreateNewsInfo,
  getDraftId,
  getGallery,
  pushNewsInfoMedias,
  setGallery,
  updateNewsInfo,
  updateUpload,
  type GalleryEntry,
} from '@/store/slices/newsCreate';
import { store } from '@/store/store';

import { toEntries } from './galleryEntry';

/** Uploads a file into its draft, wherever the player is by then. It is cancelled when the file is removed. */
export async function uploadEntry({ name, extra }: GalleryEntry, ticket?: UploadTicket | null) {
  const draftId = getDraftId(store.getState());
  const find = () => findUpload(store.getState(), draftId, name);
  const transfer = new AbortController();
  const unsubscribe = store.subscribe(() => {
    if (!find()) transfer.abort();
  });
  const settle = (status: GalleryEntry['status']) =>
    store.dispatch(updateUpload({ name, status, sentPercent: undefined }, draftId));
  const showProgress = (share: number) =>
    store.dispatch(updateUpload({ name, sentPercent: Math.round(share * 100) }, draftId));
  try {
    const reply = await newFile({
      media: fileOf({ extra })!,
      filePickerInfo: ticket,
      signal: transfer.signal,
      onProgress: showProgress,
    });
    // Removed meanwhile, though a file of its name may be back; or done by an earlier press of "重试".
    if (transfer.signal.aborted || find()?.status === 'done') return;
    if (reply) {
      const { url, videoCover = '' } = reply;
      store.dispatch(pushNewsInfoMedias({ url, name, extra: { ...extra, videoCover } }, draftId));
    }
    settle(reply ? 'done' : 'error');
  } catch (error) {
    log.error('upload', error);
    settle('error');
  } finally {
    unsubscribe();
  }
}

/** Retries uploads that failed on an earlier visit or for lack of a login. */
export function resumeUploads() {
  const failed = getGallery(store.getState()).filter(({ status }) => status === 'error');
  for (const entry of failed) {
    store.dispatch(updateUpload({ name: entry.name, status: 'loading' }));
    void uploadEntry(entry);
  }
}

export const ONE_KIND_ONLY = '视频和图片不能同时发布';

/**
 * Puts picked files into the draft that they were picked for, and uploads them. The album may take its time over large
 * ones, while the player goes on.
 */
export function addFiles(
  files: MediaFile[],
  type: MEDIA_TYPE.PICTURE | MEDIA_TYPE.VIDEO,
  { draftId, ticket }: { draftId: number; ticket?: UploadTicket | null },
) {
  const state = store.getState();
  if (!files.length || draftId !== getDraftId(state)) return;
  const gallery = getGallery(state);
  const isVideo = type === MEDIA_TYPE.VIDEO;
  if (gallery.length && (isVideo || getCreateNewsInfo(state).newsType === MEDIA_TYPE.VIDEO)) {
    return showToast(ONE_KIND_ONLY);
  }
  const room = isVideo ? 1 : IMAGE_LIMIT - gallery.length;
  if (files.length > room) showToast(`最多只能选取${IMAGE_LIMIT}张照片`);
  const entries = toEntries(files.slice(0, room), gallery, isVideo);
  store.dispatch(updateNewsInfo({ newsType: type }));
  store.dispatch(setGallery([...gallery, ...entries]));
  for (const entry of entries) if (!entry.isOverSize) void uploadEntry(entry, ticket);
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
