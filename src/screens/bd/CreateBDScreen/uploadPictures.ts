import { log } from '@/core/log';
import type { MediaFile } from '@/core/mediaFile';
import type { TimelineMedia } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { newFile } from '@/core/upload';
import { IMAGE_LIMIT } from '@/data/timeline/postLimits';
import {
  finishUploads,
  getBdDraftId,
  getCreatedBdInfo,
  getUploadingCount,
  startUploads,
} from '@/store/slices/bd';
import { store, type RootState } from '@/store/store';

/** How many more pictures the draft takes. */
export const getRoom = (state: RootState) =>
  IMAGE_LIMIT - getCreatedBdInfo(state).medias.length - getUploadingCount(state);

async function upload(media: MediaFile): Promise<TimelineMedia | undefined> {
  const reply = await newFile({ media }).catch((error: unknown) => log.error('upload', error));
  if (!reply) return undefined;
  const [w, h] = [String(media.width ?? ''), String(media.height ?? '')];
  return { url: reply.url, name: '', extra: { w, h, media: JSON.stringify(media) } };
}

/** Uploads pictures into the draft that they were picked for, wherever the player is by then. */
export async function uploadPictures(picked: MediaFile[], draftId: string) {
  const isSameDraft = () => getBdDraftId(store.getState()) === draftId;
  if (!picked.length || !isSameDraft()) return;
  const files = picked.slice(0, getRoom(store.getState()));
  if (files.length < picked.length) showToast(`最多只能选取${IMAGE_LIMIT}张照片`);

  store.dispatch(startUploads(files.length));
  const results = await Promise.all(files.map(upload));
  if (!isSameDraft()) return;
  store.dispatch(finishUploads({ count: files.length, medias: results.filter((one) => !!one) }));
  results.forEach((result, place) => {
    if (!result) showToast(`第${place + 1}张图上传失败，请重新上传`);
  });
}
