import { useEffect, useEffectEvent } from 'react';

import { EventBus, type BusEventName, type Listener } from '@/core/eventBus';

/** Listens to an event of the bus while the component is mounted, always with its newest handler. */
export function useBusEvent<Name extends BusEventName>(name: Name, handler: Listener<Name>): void {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    const listener: Listener<Name> = (payload) => handle(payload);
    EventBus.on(name, listener);
    return () => EventBus.removeListener(name, listener);
  }, [name]);
}
