import { ComingScreen } from '@/components/ComingScreen';

export function JuniorProtectHomeScreen() {
  return <ComingScreen />;
}
