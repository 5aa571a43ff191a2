import { ComingScreen } from '@/components/status/ComingScreen';

export function InviteListScreen() {
  return <ComingScreen />;
}
