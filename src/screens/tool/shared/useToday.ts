import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const today = () => dayjs().format('YYYY-MM-DD');

function onReturn(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The local date, read at each render and when the app returns: the tab stays mounted overnight. */
export const useToday = () => useSyncExternalStore(onReturn, today);
