import { ComingScreen } from '@/components/ComingScreen';

export function InviteListScreen() {
  return <ComingScreen />;
}
