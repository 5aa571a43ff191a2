import { ComingScreen } from '@/components/ComingScreen';

export function ShowPicsScreen() {
  return <ComingScreen />;
}
