import type { RefObject } from 'react';
import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import type { CaptureView } from './capture.types';
import { isIos } from './platformName';

/** An iPhone captures a longer picture as a blank one, and reports success. */
const MAX_PIXELS = 8000;

/** In points. Undefined leaves the view's own size. */
function reducedSize({ current }: RefObject<View | null>) {
  if (!isIos || !current) return undefined;
  const { offsetWidth, offsetHeight } = current;
  const scale = MAX_PIXELS / PixelRatio.get() / offsetHeight;
  return scale < 1 ? { width: offsetWidth * scale, height: offsetHeight * scale } : undefined;
}

export const captureView: CaptureView = (view, options) =>
  captureRef(view, { ...options, ...reducedSize(view), format: 'png', result: 'tmpfile' });
