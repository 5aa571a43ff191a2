import { ComingScreen } from '@/components/status/ComingScreen';

export function CreateBDScreen() {
  return <ComingScreen />;
}
