import { images } from '@/assets/images';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ws } from '@/core/scale';

const pictures: Record<string, { source: ImageSource } | undefined> = images;

interface LoadingProps {
  size?: number;
}

/** The app's busy animation. */
export function Loading({ size = ws(56) }: LoadingProps) {
  return <DFastImage source={pictures['components/loading/loading-1']?.source} size={size} />;
}

/** The same in white, for dark pictures. */
export function LoadingWithe() {
  return <DFastImage source={pictures['components/loading/loading-2']?.source} size={ws(56)} />;
}
