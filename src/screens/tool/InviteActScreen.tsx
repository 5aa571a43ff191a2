import { ComingScreen } from '@/components/status/ComingScreen';

export function InviteActScreen() {
  return <ComingScreen />;
}
