import { ComingScreen } from '@/components/ComingScreen';

export function BindAvatarEntryScreen() {
  return <ComingScreen />;
}
