import { ComingScreen } from '@/components/ComingScreen';

export function PrivateSettingScreen() {
  return <ComingScreen />;
}
