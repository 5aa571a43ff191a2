import { ComingScreen } from '@/components/ComingScreen';

export function CreateBDScreen() {
  return <ComingScreen />;
}
