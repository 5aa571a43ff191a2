import { useEffect, useState, type ReactNode } from 'react';

import { persistor } from './store';

/** Draws nothing until the stored user is back, so that the first frame knows who is there. */
export function PersistGate({ children }: { children: ReactNode }) {
  const [ready, setReady] = useState(persistor.isRestored);

  useEffect(() => {
    void persistor.restored.then(() => setReady(true));
  }, []);

  return ready ? children : null;
}
