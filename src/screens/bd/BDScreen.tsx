import { ComingTab } from '@/components/ComingScreen';
import { BDIcon } from '@/components/icons/tabs';

export function BDScreen() {
  return <ComingTab title="配装" Icon={BDIcon} />;
}
