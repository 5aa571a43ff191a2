import { useEffect, useRef, useState } from 'react';

import { images } from '@/assets/images';
import { styleConfig } from '@/components/theme/styleConfig';
import { getPictureFailure, type PictureFailure } from '@/core/pictureReview';
import { getAppUserAgent } from '@/core/userAgent';
import { useTryAgain } from '@/hooks/useTryAgain';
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
const fallbackStyle = { backgroundColor: styleConfig.background.$picture };

const addressOf = (source?: ImageSource) => (typeof source === 'object' ? source.uri : source);

function withUserAgent(source: ImageSource = { uri: '' }): ImageSource {
  if (typeof source === 'number') return source;
  // Addresses come from records that other players' clients wrote.
  const uri = typeof source.uri === 'string' ? source.uri : '';
  return { ...source, uri, headers: { ...source.headers, 'User-Agent': getAppUserAgent() } };
}

interface LoadState {
  address: ReturnType<typeof addressOf>;
  /** How often it has been loaded again. */
  tries: number;
  failure?: PictureFailure;
}

/** Every picture of the app. One that fails because it is under review, or was refused, shows a notice. */
export function DFastImage({ source, onError, style, size, ...props }: DFastImageProps) {
  const address = addressOf(source);
  // A list recycles its rows: each picture in a row has its own tries.
  const [{ tries, failure, ...loaded }, setState] = useState<LoadState>({ address, tries: 0 });
  if (loaded.address !== address) setState({ address, tries: 0 });

  const current = useRef<typeof address | null>(null);
  useEffect(() => {
    current.current = address;
    return () => {
      current.current = null;
    };
  }, [address]);

  const handleError = async () => {
    const reason = await getPictureFailure(typeof address === 'string' ? address : undefined);
    if (current.current !== address) return;
    setState({ address, tries, failure: reason });
    onError?.(reason);
  };

  // Image views don't try again by themselves.
  useTryAgain(failure === 'ERROR', tries, () => setState({ address, tries: tries + 1 }));

  const fallback = failure ? FALLBACKS[failure] : undefined;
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
