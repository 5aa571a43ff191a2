import { ComingTab } from '@/components/ComingScreen';

export function BDScreen() {
  return <ComingTab />;
}
