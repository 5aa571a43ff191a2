import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';

/**
 * Replaces the splash with the home screen, also beneath a screen that a link has opened meanwhile, but never twice.
 */
export function leaveSplash(stack: NavigationState, splashKey: string, home: string) {
  const others = stack.routes.filter(({ key }) => key !== splashKey);
  return others.some(({ name }) => name === home)
    ? CommonActions.reset({ ...stack, routes: others, index: others.length - 1 })
    : { ...StackActions.replace(home), source: splashKey, target: stack.key };
}
