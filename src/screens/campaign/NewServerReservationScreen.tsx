import { ComingScreen } from '@/components/ComingScreen';

export function NewServerReservationScreen() {
  return <ComingScreen />;
}
