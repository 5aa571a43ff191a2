import { ComingScreen } from '@/components/ComingScreen';

export function NewsCommentsScreen() {
  return <ComingScreen />;
}
