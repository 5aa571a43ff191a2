import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useId, useLayoutEffect, type ReactNode } from 'react';
import { Keyboard } from 'react-native';

import { OverlayContext } from '@/components/overlay/overlayLayers';

interface OverlayProps {
  isOpen?: boolean;
  /** Asked for by Android's back key. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** Draws its children in the layer above all screens, wherever it stands in the tree itself. */
export function Overlay({ isOpen = true, onRequestClose, children }: OverlayProps) {
  const id = useId();
  const layers = use(OverlayContext);
  // The layer stands outside the screen, whose navigation the children may use.
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  // On a phone a press leaves the focus in its text field, whose keyboard would cover the layer.
  useLayoutEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);
  useLayoutEffect(() => {
    if (!isOpen) return layers?.close(id);
    layers?.show({
      id,
      onRequestClose,
      content: (
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
        </NavigationContext>
      ),
    });
  });
  useEffect(() => () => layers?.close(id), [layers, id]);

  return null;
}
