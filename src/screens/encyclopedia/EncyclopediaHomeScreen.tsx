import { ComingScreen } from '@/components/ComingScreen';

export function EncyclopediaHomeScreen() {
  return <ComingScreen title="装备百科" />;
}
