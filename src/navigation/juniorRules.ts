import type { NavigationAction } from '@react-navigation/native';

import type { RouteName, TabName } from '@/core/routes';
import type { StackRouter } from '@/navigation/stackRouter';

type StackState = ReturnType<StackRouter['getInitialState']>;
type RouterOptions = Parameters<StackRouter['getInitialState']>[0];

const HOME = 'juniorProtectHomeScreen';

export const JUNIOR_TABS: readonly TabName[] = ['articleScreen', 'toolScreen'];

/** What the junior home itself leads to. No web view: it would show any page that a link names. */
const JUNIOR_ROUTES = new Set<string>([
  'splashScreen',
  HOME,
  'introduceScreen',
  'closeScreen',
  // From the articles
  'articleDetailScreen',
  'imagePreviewScreen',
  // From the welfare tab
  'checkInActScreen',
  'inviteActScreen',
  'inviteListScreen',
  'bdActScreen',
  'ruleScreen',
  'myDressScreen',
  'encyclopediaHomeScreen',
  'encyclopediaScreen',
  'encyclopediaSearchScreen',
  'equipmentFeedbackScreen',
  // From its role card
  'myAvatarScreen',
  'bindAvatarEntryScreen',
  'bindAvatarScreen',
  'selectServer',
] satisfies RouteName[]);

interface Target {
  name?: string;
  params?: { params?: { screen?: TabName } };
}

/** The same way to the junior home in place of the drawer, with its tab if the junior home has it. */
function toJuniorHome(action: NavigationAction): NavigationAction {
  const payload = action.payload as Target | undefined;
  if (payload?.name !== 'drawerScreen') return action;
  const screen = JUNIOR_TABS.find((tab) => tab === payload.params?.params?.screen);
  return { ...action, payload: { ...payload, name: HOME, params: screen && { screen } } };
}

/**
 * Keeps the root stack inside the junior mode while that is on. It judges the resulting state, not the action, so that
 * links, resets and the browser's history are all covered.
 */
export function withJuniorRules(
  router: StackRouter,
  { isOn, onRefused }: { isOn: () => boolean; onRefused: () => void },
): StackRouter {
  function confine(state: StackState, options: RouterOptions): StackState {
    if (!isOn()) return state;
    const allowed = state.routes.filter(({ name }) => JUNIOR_ROUTES.has(name));
    if (allowed.length === state.routes.length) return state;
    const hasHome = allowed.some(({ name }) => name === HOME);
    const wanted: { name: string }[] = hasHome ? allowed : [{ name: HOME }, ...allowed];
    const { routes } = router.getRehydratedState({ routes: wanted }, options);
    return { ...state, routes, index: routes.length - 1 };
  }

  return {
    ...router,
    getInitialState: (options) => confine(router.getInitialState(options), options),
    getRehydratedState: (state, options) =>
      confine(router.getRehydratedState(state, options), options),
    getStateForAction(state, action, options) {
      if (!isOn()) return router.getStateForAction(state, action, options);
      const next = router.getStateForAction(state, toJuniorHome(action), options);
      if (!next) return next;
      const asked = router.getRehydratedState(next, options);
      const confined = confine(asked, options);
      if (confined !== asked) onRefused();
      return confined;
    },
  };
}
