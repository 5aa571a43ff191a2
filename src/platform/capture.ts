import { captureRef } from 'react-native-view-shot';

import type { CaptureView } from './capture.types';

export const captureView: CaptureView = (view, options) =>
  captureRef(view, { ...options, format: 'png', result: 'tmpfile' });
