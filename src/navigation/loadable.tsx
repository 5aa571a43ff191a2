import { createElement, useEffect, useState, type ComponentType } from 'react';

import { log } from '@/core/log';

export type Loadable = ComponentType & {
  /** Preloads the component's file. */
  preload: () => Promise<void>;
};

interface Placeholders {
  Loading: ComponentType;
  Failed: ComponentType<{ onRetry: () => void }>;
}

/**
 * Creates components whose file loads on first render. React's `lazy` would show a placeholder even for a loaded one,
 * and never retry a failed one.
 */
export function createLoader({ Loading, Failed }: Placeholders) {
  return function loadable<Name extends string>(
    load: () => Promise<Record<Name, ComponentType>>,
    name: Name,
  ): Loadable {
    let loaded: ComponentType | undefined;
    const preload = async () => {
      loaded ??= (await load())[name];
    };

    function Loader() {
      const [Body, setBody] = useState(() => loaded);
      const [hasFailed, setHasFailed] = useState(false);
      useEffect(() => {
        if (Body || hasFailed) return;
        let isShown = true;
        preload().then(
          () => isShown && setBody(() => loaded),
          (error: unknown) => {
            log.error(name, error);
            if (isShown) setHasFailed(true);
          },
        );
        return () => {
          isShown = false;
        };
      }, [Body, hasFailed]);

      if (Body) return createElement(Body);
      return hasFailed ? <Failed onRetry={() => setHasFailed(false)} /> : <Loading />;
    }
    return Object.assign(Loader, { preload });
  };
}
