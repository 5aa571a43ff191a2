import { ComingScreen } from '@/components/ComingScreen';

export function NotifyHomeScreen() {
  return <ComingScreen title="消息中心" />;
}
