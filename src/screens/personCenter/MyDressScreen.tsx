import { ComingScreen } from '@/components/status/ComingScreen';

export function MyDressScreen() {
  return <ComingScreen title="个性装扮" />;
}
