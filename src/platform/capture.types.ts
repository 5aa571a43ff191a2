import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface CaptureOptions {
  /** From 0 to 1. */
  quality?: number;
  /** Name of the file, without its ending. */
  fileName?: string;
}

/** Takes a view as it is drawn, also the part that is scrolled away, and gives the address of a PNG file. */
export type CaptureView = (
  view: RefObject<View | null>,
  options?: CaptureOptions,
) => Promise<string>;
