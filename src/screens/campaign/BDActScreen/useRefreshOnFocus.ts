import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs `refetch` each time the player comes back to the screen. */
export function useRefreshOnFocus(refetch: () => unknown): void {
  const navigation = useNavigation();
  const refresh = useEffectEvent(() => void refetch());
  useEffect(() => {
    let hasLeft = !navigation.isFocused();
    const stops = [
      navigation.addListener('blur', () => (hasLeft = true)),
      navigation.addListener('focus', () => hasLeft && refresh()),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
}
