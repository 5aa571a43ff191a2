import { createElement, useEffect, useState, type ComponentType } from 'react';

import { log } from '@/core/log';

export type Loadable = ComponentType & {
  /** Loads the component's file ahead of its first drawing. */
  preload: () => Promise<void>;
};

interface Placeholders {
  Loading: ComponentType;
  Failed: ComponentType<{ onRetry: () => void }>;
}

/**
 * Makes components whose own file is loaded when they are first drawn. The toolkit's `lazy` would draw a placeholder
 * for a loaded one too, and never try a failed one again.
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
