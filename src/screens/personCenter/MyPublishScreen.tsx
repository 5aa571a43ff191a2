import { ComingScreen } from '@/components/status/ComingScreen';

export function MyPublishScreen() {
  return <ComingScreen title="我的发布" />;
}
