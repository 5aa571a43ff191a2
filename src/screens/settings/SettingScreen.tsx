import { ComingScreen } from '@/components/status/ComingScreen';
import { useGuest } from '@/hooks/useGuest';

import { LogoutButton } from './LogoutButton';

export function SettingScreen() {
  const { isGuest } = useGuest();
  return <ComingScreen title="设置">{!isGuest && <LogoutButton />}</ComingScreen>;
}
