import { ComingScreen } from '@/components/ComingScreen';

export function InviteActScreen() {
  return <ComingScreen />;
}
