import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import type { RouteTarget } from '@/core/routeParams';

/** Opens a screen once, however often its entry is pressed before the caller is focused again. */
export function usePushStack({ screen, params }: RouteTarget) {
  const navigation = useNavigation();
  const [pressed, setPressedState] = useState(false);
  // Two presses can arrive before the next render.
  const isPressed = useRef(false);

  const setPressed = useCallback((value: boolean) => {
    isPressed.current = value;
    setPressedState(value);
  }, []);

  useFocusEffect(useCallback(() => setPressed(false), [setPressed]));

  const pushStack = () => {
    if (isPressed.current) return;
    setPressed(true);
    navigation.dispatch(StackActions.push(screen, params));
  };

  return { pushStack, pressed, setPressed };
}
