import type { MediaFile } from '@/core/mediaFile';

/** Each gives the chosen files: none when the player cancelled. */
export interface MediaPicker {
  pickPictures(limit: number): Promise<MediaFile[]>;
  takePicture(): Promise<MediaFile[]>;
  pickVideo(): Promise<MediaFile[]>;
}
