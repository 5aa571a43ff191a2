import type { NavigationState } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';

import { useAccessGate } from '@/navigation/useAccessGate';
import { useAppDispatch } from '@/store/hooks';
import { updateIntentState } from '@/store/slices/runtime';

/** Tracks the focused route, and checks that the player has access to it. */
export function RouteWatcher({ state, children }: { state: NavigationState; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const front = state.routes[state.index];
  useAccessGate(front);

  const { name } = front;
  // The drawer's parameters name the tab that a link once asked for; the tabs know which was open last.
  const params = name === 'drawerScreen' && front.state ? undefined : front.params;
  useEffect(() => {
    dispatch(updateIntentState({ name, params }));
  }, [dispatch, name, params]);
  return children;
}
