import { ComingTab } from '@/components/ComingScreen';

export function ToolScreen() {
  return <ComingTab />;
}
