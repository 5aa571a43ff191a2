import { Linking } from 'react-native';

import { TAB_PATHS, type TabName } from '@/core/routes';
import type { Loadable } from '@/navigation/loadable';
import { MODAL_BODIES } from '@/navigation/modalBodies';
import { ROOT_SCREENS, TAB_SCREENS } from '@/navigation/screens';

/** A failed preload is retried, and reported, when the screen opens. */
const load = ({ preload }: Loadable) => preload().catch(() => {});

/** Loads the home while the first login is on its way, with the tab that a link asks for or else the first. */
export async function preloadHome(): Promise<void> {
  void load(ROOT_SCREENS.drawerScreen);
  const link = await Linking.getInitialURL().catch(() => null);
  const path = link?.split('?')[0].split('/').at(-1);
  const tab = (Object.keys(TAB_PATHS) as TabName[]).find((name) => TAB_PATHS[name] === path);
  await load(TAB_SCREENS[tab ?? 'articleScreen']);
}

/** Fetches, one after another, what a single tap on the home can open, so that it opens at once. */
export async function preloadFromHome(): Promise<void> {
  const { newsHomeScreen, ...otherTabs } = TAB_SCREENS;
  const { articleDetailScreen, newsDetailScreen, bdDetailScreen } = ROOT_SCREENS;
  const next = [
    newsHomeScreen,
    ...Object.values(otherTabs),
    newsDetailScreen,
    articleDetailScreen,
    bdDetailScreen,
    ...Object.values(MODAL_BODIES),
  ];
  for (const component of next) await load(component);
}
