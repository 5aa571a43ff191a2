import { ComingScreen } from '@/components/status/ComingScreen';

export function DevilChallengeScreen() {
  return <ComingScreen />;
}
