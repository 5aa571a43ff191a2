import { ComingScreen } from '@/components/status/ComingScreen';

export function EncyclopediaHomeScreen() {
  return <ComingScreen title="装备百科" />;
}
