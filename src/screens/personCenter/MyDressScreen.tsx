import { ComingScreen } from '@/components/ComingScreen';

export function MyDressScreen() {
  return <ComingScreen title="个性装扮" />;
}
