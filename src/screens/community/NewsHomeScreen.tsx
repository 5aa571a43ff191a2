import { ComingTab } from '@/components/ComingScreen';

export function NewsHomeScreen() {
  return <ComingTab />;
}
