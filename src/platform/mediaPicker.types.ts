import type { MediaFile } from '@/core/mediaFile';

/** Each gives the chosen files: none when the player cancelled. */
export interface MediaPicker {
  /** A browser's dialog can't enforce a limit above one: the caller drops the surplus, and says so. */
  pickPictures(limit: number): Promise<MediaFile[]>;
  takePicture(): Promise<MediaFile[]>;
  pickVideo(): Promise<MediaFile[]>;
}
