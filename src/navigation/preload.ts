import type { Loadable } from '@/navigation/loadable';
import { MODAL_BODIES } from '@/navigation/modalBodies';
import { ROOT_SCREENS, TAB_SCREENS } from '@/navigation/screens';

/** Whoever opens one that didn't load tries again, and tells of a failure. */
const load = ({ preload }: Loadable) => preload().catch(() => {});

/** Makes the home ready while the first login is on its way. */
export function preloadHome(): void {
  void load(ROOT_SCREENS.drawerScreen);
  void load(TAB_SCREENS.articleScreen);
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
