import { ComingScreen } from '@/components/status/ComingScreen';

export function PrivateSettingScreen() {
  return <ComingScreen />;
}
