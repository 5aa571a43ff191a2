import { ComingScreen } from '@/components/ComingScreen';

export function IconPreview() {
  return <ComingScreen />;
}
