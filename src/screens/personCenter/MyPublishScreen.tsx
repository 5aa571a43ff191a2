import { ComingScreen } from '@/components/ComingScreen';

export function MyPublishScreen() {
  return <ComingScreen title="我的发布" />;
}
