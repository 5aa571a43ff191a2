import { ComingScreen } from '@/components/status/ComingScreen';

export function NotifyHomeScreen() {
  return <ComingScreen title="消息中心" />;
}
