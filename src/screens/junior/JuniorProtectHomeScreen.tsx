import { ComingScreen } from '@/components/status/ComingScreen';

export function JuniorProtectHomeScreen() {
  return <ComingScreen />;
}
