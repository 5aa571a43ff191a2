import { ComingScreen } from '@/components/status/ComingScreen';

export function CollectionListScreen() {
  return <ComingScreen />;
}
