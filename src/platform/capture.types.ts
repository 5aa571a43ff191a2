import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface CaptureOptions {
  /** From 0 to 1. */
  quality?: number;
  /** Name of the file, without its extension. */
  fileName?: string;
}

/** Captures a view, including the part scrolled out of sight, and returns the URI of a PNG file. */
export type CaptureView = (
  view: RefObject<View | null>,
  options?: CaptureOptions,
) => Promise<string>;
