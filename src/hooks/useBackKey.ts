import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Offers Android's back key to a handler while `isActive`. With false the handler leaves the key to the next one. */
export function useBackKey(isActive: boolean, handler: () => boolean): void {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handle());
    return () => subscription.remove();
  }, [isActive]);
}
