import { useEffect, useEffectEvent } from 'react';

import { EventBus } from '@/core/eventBus';

/** Listens to an event of the bus while the component is mounted, always with its newest handler. */
export function useBusEvent<Argument>(name: string, handler: (argument: Argument) => void): void {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    const listener = (argument: Argument) => handle(argument);
    EventBus.on(name, listener);
    return () => EventBus.removeListener(name, listener);
  }, [name]);
}
