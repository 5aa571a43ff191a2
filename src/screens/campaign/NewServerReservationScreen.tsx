import { ComingScreen } from '@/components/status/ComingScreen';

export function NewServerReservationScreen() {
  return <ComingScreen />;
}
