import { StackActions, useNavigation } from '@react-navigation/native';

import type { RouteArgs } from '@/core/routeParams';

/**
 * Opens a new screen, once, however often its entry is pressed before the caller is focused again. It keeps no state
 * and listens to nothing, so every row of a long list can have one.
 */
export function usePush() {
  const navigation = useNavigation();
  return (...[screen, params]: RouteArgs) => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(screen, params));
  };
}
