import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

import type { IntentState } from '@/store/slices/runtime';

export type StackRouter = Router<StackNavigationState<ParamListBase>, NavigationAction>;

/** Screens that the stack holds once; opening one again goes back to it. */
const SINGLE_SCREENS = ['drawerScreen', 'juniorProtectHomeScreen', 'bindAvatarScreen'];

function hasEqualFields(a: object = {}, b: object = {}): boolean {
  const names = Object.keys(a) as (keyof typeof a)[];
  return (
    names.length === Object.keys(b).length && names.every((name) => Object.is(a[name], b[name]))
  );
}

/** Begins the stack at the route that was open before it remounted, with that route's parameters alone. */
export function startAt(intent: IntentState | null, original: StackRouter): Partial<StackRouter> {
  return {
    getInitialState(options) {
      const state = original.getInitialState(options);
      if (!intent) return state;
      return { ...state, routes: state.routes.map((route) => ({ ...route, ...intent })) };
    },
  };
}

/**
 * What `navigate` means in the root stack. A screen of the kind in front is put on top of it, so that a post opened from
 * a post leads back to it; a second press that asks for the same again changes nothing.
 */
export function withAppRules(original: StackRouter): Partial<StackRouter> {
  return {
    getStateForAction(state, action, options) {
      const payload = action.payload as { name?: string; params?: object } | undefined;
      if (action.type !== 'NAVIGATE' || !payload?.name) {
        return original.getStateForAction(state, action, options);
      }
      const front = state.routes[state.index];
      if (SINGLE_SCREENS.includes(payload.name)) {
        const back = { ...action, payload: { ...payload, pop: true } };
        return original.getStateForAction(state, back, options);
      }
      if (front.name !== payload.name) return original.getStateForAction(state, action, options);
      if (hasEqualFields(front.params, payload.params)) return state;
      return original.getStateForAction(state, { ...action, type: 'PUSH' }, options);
    },
  };
}
