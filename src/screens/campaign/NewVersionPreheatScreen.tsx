import { ComingScreen } from '@/components/ComingScreen';

export function NewVersionPreheatScreen() {
  return <ComingScreen />;
}
