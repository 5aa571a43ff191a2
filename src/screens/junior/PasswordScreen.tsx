import { ComingScreen } from '@/components/ComingScreen';

export function PasswordScreen() {
  return <ComingScreen />;
}
