import { ComingScreen } from '@/components/ComingScreen';

export function MyAvatarScreen() {
  return <ComingScreen />;
}
