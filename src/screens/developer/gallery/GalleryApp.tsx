import { useEffect } from 'react';

import { hideStartScreen } from '@/platform/startScreen';
import { Gallery } from './Gallery';

/** Replaces the app in a test build opened with `?gallery=NAME`. */
export function GalleryApp() {
  const name = new URLSearchParams(globalThis.location?.search).get('gallery');
  useEffect(hideStartScreen, []);
  return <Gallery first={name ?? ''} />;
}
