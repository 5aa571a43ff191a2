import { ComingScreen } from '@/components/ComingScreen';

export function BindAvatarScreen() {
  return <ComingScreen />;
}
