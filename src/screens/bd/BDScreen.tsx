import { BDIcon } from '@/components/icons/tabs';
import { ComingTab } from '@/components/status/ComingScreen';

export function BDScreen() {
  return <ComingTab title="配装" Icon={BDIcon} />;
}
