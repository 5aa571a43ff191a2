import { ComingScreen } from '@/components/ComingScreen';

export function MyPublishScreen() {
  return <ComingScreen />;
}
