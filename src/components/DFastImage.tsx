import { useEffect, useRef, useState } from 'react';

import { images } from '@/assets/images';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { getPictureFailure, type PictureFailure } from '@/core/pictureReview';
import { getAppUserAgent } from '@/core/userAgent';
import { ImageView } from '@/platform/imageView';
import { resizeMode, type ImageSource, type ImageViewProps } from '@/platform/imageView.types';

export type { ImageSource };

export interface DFastImageProps extends Omit<ImageViewProps, 'source' | 'onError'> {
  source?: ImageSource;
  /** Side of a square; overrides `style`. */
  size?: number;
  onError?: (failure: PictureFailure) => void;
}

const FALLBACKS: Partial<Record<PictureFailure, ImageSource>> = {
  VERIFYING: images['components/errorImage/verify'].source,
  REFUSED: images['components/errorImage/fail'].source,
};
/** The waits before a lost picture is tried again. After them it is tried only when the app is back. */
const RETRY_WAITS_MS = [5000, 20_000];
const fallbackStyle = { backgroundColor: styleConfig.background.$picture };

const addressOf = (source?: ImageSource) => (typeof source === 'object' ? source.uri : source);

function withUserAgent(source: ImageSource = { uri: '' }): ImageSource {
  if (typeof source === 'number') return source;
  // Addresses come from records that other players' clients wrote.
  const uri = typeof source.uri === 'string' ? source.uri : '';
  return { ...source, uri, headers: { ...source.headers, 'User-Agent': getAppUserAgent() } };
}

/** Every picture of the app. One that fails because it is under review, or was refused, shows a notice. */
export function DFastImage({ source, onError, style, size, ...props }: DFastImageProps) {
  const address = addressOf(source);
  const [failed, setFailed] = useState<{ address: typeof address; failure?: PictureFailure }>({
    address,
  });
  if (failed.address !== address) setFailed({ address });

  const current = useRef<typeof address | null>(null);
  useEffect(() => {
    current.current = address;
    return () => {
      current.current = null;
    };
  }, [address]);

  const handleError = async () => {
    const failure = await getPictureFailure(typeof address === 'string' ? address : undefined);
    if (current.current !== address) return;
    setFailed({ address, failure });
    onError?.(failure);
  };

  // Image views don't try again by themselves.
  const [tries, setTries] = useState(0);
  const isLost = failed.failure === 'ERROR';
  useEffect(() => {
    if (!isLost) return;
    const tryAgain = () => {
      setFailed({ address });
      setTries((count) => count + 1);
    };
    EventBus.on(BUS_EVENT_BACK, tryAgain);
    // The socket can outlive a gap in the connection, and then no event tells that it is over.
    const wait = RETRY_WAITS_MS[tries];
    const timer = wait ? setTimeout(tryAgain, wait) : undefined;
    return () => {
      EventBus.removeListener(BUS_EVENT_BACK, tryAgain);
      clearTimeout(timer);
    };
  }, [isLost, address, tries]);

  const fallback = failed.failure ? FALLBACKS[failed.failure] : undefined;
  const square = size === undefined ? undefined : { width: size, height: size };
  return (
    <ImageView
      key={tries}
      {...props}
      source={fallback ?? withUserAgent(source)}
      resizeMode={fallback ? 'contain' : props.resizeMode}
      style={[style, fallback ? fallbackStyle : undefined, square]}
      onError={handleError}
    />
  );
}

DFastImage.resizeMode = resizeMode;
