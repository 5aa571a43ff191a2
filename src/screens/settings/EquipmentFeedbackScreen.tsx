import { ComingScreen } from '@/components/ComingScreen';

export function EquipmentFeedbackScreen() {
  return <ComingScreen />;
}
