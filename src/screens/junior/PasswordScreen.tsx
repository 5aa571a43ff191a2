import { ComingScreen } from '@/components/status/ComingScreen';

export function PasswordScreen() {
  return <ComingScreen />;
}
