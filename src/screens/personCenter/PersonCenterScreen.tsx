import { ComingScreen } from '@/components/ComingScreen';

export function PersonCenterScreen() {
  return <ComingScreen title="个人主页" />;
}
