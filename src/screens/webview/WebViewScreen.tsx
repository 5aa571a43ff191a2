import { ComingScreen } from '@/components/ComingScreen';

export function WebViewScreen() {
  return <ComingScreen />;
}
