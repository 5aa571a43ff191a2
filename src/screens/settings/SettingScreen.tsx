import { ComingScreen } from '@/components/ComingScreen';

export function SettingScreen() {
  return <ComingScreen />;
}
