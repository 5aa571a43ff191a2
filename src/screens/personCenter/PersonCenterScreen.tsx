import { ComingScreen } from '@/components/status/ComingScreen';

export function PersonCenterScreen() {
  return <ComingScreen title="个人主页" />;
}
