import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';

import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';

const today = () => dayjs().format('YYYY-MM-DD');

function onReturn(listener: () => void) {
  EventBus.on(BUS_EVENT_BACK, listener);
  return () => EventBus.removeListener(BUS_EVENT_BACK, listener);
}

/** The local date, read at each render and when the app returns: the tab stays mounted overnight. */
export const useToday = () => useSyncExternalStore(onReturn, today);
