import {
  CommonActions,
  NavigationContainerRefContext,
  useLinkBuilder,
} from '@react-navigation/native';
import { useContext } from 'react';

import type { RouteTarget } from '@/core/routeParams';

/** A link path, which begins with "/", or a route with its parameters. */
type ScreenTarget = string | RouteTarget;

/** Opens a screen by its link path or its route name. Fails for a path that leads nowhere. */
export function useLinkToScreen() {
  const navigation = useContext(NavigationContainerRefContext);
  const { buildAction } = useLinkBuilder();

  return (target: ScreenTarget): void =>
    navigation?.dispatch(
      typeof target === 'string'
        ? buildAction(target)
        : CommonActions.navigate(target.screen, target.params),
    );
}
