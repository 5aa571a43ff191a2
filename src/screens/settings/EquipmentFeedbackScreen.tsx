import { ComingScreen } from '@/components/status/ComingScreen';

export function EquipmentFeedbackScreen() {
  return <ComingScreen />;
}
