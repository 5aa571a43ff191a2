import { ComingScreen } from '@/components/ComingScreen';

export function MyDressScreen() {
  return <ComingScreen />;
}
