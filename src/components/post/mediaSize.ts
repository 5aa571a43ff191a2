import { getFilePickerURL } from '@/core/pictureUrl';
import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';

export interface WindowSize {
  width: number;
  height: number;
}

/** Stored in pixels, as text or numbers; missing ones are NaN. */
const sizeOf = ({ extra }: TimelineMedia) => ({ w: Number(extra?.w), h: Number(extra?.h) });

/** Whether a picture as wide as the screen would be taller than it. */
export function isLongPicture(media: TimelineMedia, window: WindowSize) {
  const { w, h } = sizeOf(media);
  return (h / w) * window.width > window.height;
}

const WIDTH = ws(340);
const HEIGHT = ws(200);

/** The room for a post's only picture. */
export function singlePictureBox(media: TimelineMedia, window: WindowSize) {
  const { w, h } = sizeOf(media);
  if (!w || !h || w > 340 || isLongPicture(media, window)) return { width: WIDTH, height: HEIGHT };
  return { width: Math.min(WIDTH, (HEIGHT * w) / h), height: Math.min(h, HEIGHT) };
}

/** The part of its room that the whole picture fills; all of it while its sizes are unknown. */
export function fitPicture(media: TimelineMedia, box: { width: number; height: number }) {
  const { w, h } = sizeOf(media);
  if (!w || !h) return box;
  const factor = Math.min(box.width / w, box.height / h);
  return { width: w * factor, height: h * factor };
}

export function contestPictureHeight(media: TimelineMedia) {
  const { w, h } = sizeOf(media);
  // One that claims to be taller would fill the feed.
  return w ? ws(339) * Math.min((h || 0) / w, 3) : ws(137);
}

/** The address of a picture, or of a video's cover: a smaller rendition when it is wider than it is rendered. */
export const renditionOf = (media: TimelineMedia, pixels: number, url = media.url) =>
  sizeOf(media).w > pixels ? getFilePickerURL({ url, w: pixels }) : url;
