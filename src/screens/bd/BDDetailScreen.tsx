import { ComingScreen } from '@/components/status/ComingScreen';

export function BDDetailScreen() {
  return <ComingScreen title="配装详情" />;
}
