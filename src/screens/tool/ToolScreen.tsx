import { BoxIcon } from '@/components/icons/tabs';
import { ComingTab } from '@/components/status/ComingScreen';

export function ToolScreen() {
  return <ComingTab title="福利" Icon={BoxIcon} />;
}
