import { BusyRing } from '@/components/icons/BusyRing';
import { ws } from '@/core/scale';

interface LoadingProps {
  size?: number;
}

/** The app's busy animation. */
export function Loading({ size = ws(56) }: LoadingProps) {
  return <BusyRing size={size} />;
}

/** The same in light colours, for pictures. */
export function LoadingWithe() {
  return <BusyRing size={ws(56)} tone="light" />;
}
