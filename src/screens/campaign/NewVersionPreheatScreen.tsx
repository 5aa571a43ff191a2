import { ComingScreen } from '@/components/status/ComingScreen';

export function NewVersionPreheatScreen() {
  return <ComingScreen />;
}
