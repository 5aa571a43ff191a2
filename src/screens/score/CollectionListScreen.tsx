import { ComingScreen } from '@/components/ComingScreen';

export function CollectionListScreen() {
  return <ComingScreen />;
}
