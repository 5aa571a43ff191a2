import { ComingScreen } from '@/components/ComingScreen';

export function BDDetailScreen() {
  return <ComingScreen title="配装详情" />;
}
