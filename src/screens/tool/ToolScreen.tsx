import { ComingTab } from '@/components/ComingScreen';
import { BoxIcon } from '@/components/icons/tabs';

export function ToolScreen() {
  return <ComingTab title="福利" Icon={BoxIcon} />;
}
