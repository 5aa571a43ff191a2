import { useEffect, useState, type ReactNode } from 'react';

import { persistor } from './store';

/** Renders nothing until the stored user is restored, so that the first frame has it. */
export function PersistGate({ children }: { children: ReactNode }) {
  const [ready, setReady] = useState(persistor.isRestored);

  useEffect(() => {
    void persistor.restored.then(() => setReady(true));
  }, []);

  return ready ? children : null;
}
