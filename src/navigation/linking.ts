import type { LinkingOptions } from '@react-navigation/native';
import { Linking } from 'react-native';

import { APP_LINK_PREFIX, ROUTES, TAB_PATHS, type RouteRecord } from '@/core/routes';
import { navigationRef } from '@/navigation/navigationRef';

const paths = Object.entries(ROUTES as Record<string, RouteRecord>).flatMap(([name, { path }]) =>
  path ? [[name, path]] : [],
);

let waiting: (() => void) | undefined;

/** Opens the link that arrived while a login had the screens unmounted. */
export function openWaitingLink(): void {
  const open = waiting;
  waiting = undefined;
  open?.();
}

/** How a link becomes a screen: every route that has a path, and the bottom tabs inside the drawer. */
export const linkingConfiguration: LinkingOptions<object> = {
  prefixes: [APP_LINK_PREFIX, 'https://'],
  config: {
    screens: {
      ...Object.fromEntries(paths),
      drawerScreen: { screens: { Main: { screens: TAB_PATHS } } },
    },
  } as LinkingOptions<object>['config'],
  getInitialURL: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (navigationRef.isReady()) listener(url);
      else waiting = () => listener(url);
    });
    return () => subscription.remove();
  },
};
