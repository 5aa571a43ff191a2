import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { baseGet } from '@/core/request';
import { getAppUserAgent } from '@/core/userAgent';
import { useTryAgain } from '@/hooks/useTryAgain';

export interface PictureSize {
  width: number;
  height: number;
}

const isUsable = (size?: PictureSize): size is PictureSize =>
  !!size && size.width > 0 && size.height > 0;

// With callbacks: only a phone's `getSize` returns a promise.
const measure = (url: string) =>
  new Promise<PictureSize>((resolve, reject) =>
    Image.getSize(url, (width, height) => resolve({ width, height }), reject),
  );

async function askForSize(url: string): Promise<PictureSize> {
  // A picture that was just picked is a local file.
  if (!url.startsWith('http')) return measure(url);
  const reply = await baseGet<{ size?: [number, number] } | null>({
    url: `${url}/info?imginfo`,
    options: { headers: { 'User-Agent': getAppUserAgent() } },
  });
  const [width = 0, height = 0] = reply?.size ?? [];
  return { width, height };
}

/** The size of a picture, fetched from the image service if the caller doesn't know it. Null if unknown. */
export function usePictureSize(url: string, given?: PictureSize): PictureSize | null | undefined {
  const [asked, setAsked] = useState<PictureSize | null>();
  const isGiven = isUsable(given);
  const [tries, setTries] = useState(0);
  useTryAgain(!isGiven && asked === null, tries, () => setTries(tries + 1));

  useEffect(() => {
    if (isGiven) return;
    let isGone = false;
    askForSize(url)
      .then((size) => !isGone && setAsked(isUsable(size) ? size : null))
      .catch(() => !isGone && setAsked(null));
    return () => {
      isGone = true;
    };
  }, [url, isGiven, tries]);

  return isGiven ? given : asked;
}
