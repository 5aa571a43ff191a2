import { NavigationContext } from '@react-navigation/native';
import {
  Suspense,
  use,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { Keyboard } from 'react-native';

import { InheritedContexts, type Provide } from '@/components/overlay/InheritedContexts';
import { LayerOpenContext, OverlayContext } from '@/components/overlay/overlayLayers';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { TabPageContext } from '@/components/TabView/tabsContext';
import { showToast } from '@/core/toast';

interface OverlayProps {
  isOpen?: boolean;
  /** Called by Android's back key, and when the content fails to render. */
  onRequestClose?: () => void;
  /** For content with a text field of its own. */
  keepsKeyboard?: boolean;
  children: ReactNode;
}

/**
 * Renders its children in a layer above all screens, with the contexts of its own place in the tree. The layer is
 * hidden while its screen is covered, and closes with the overlay that it was opened from.
 */
export function Overlay({ isOpen = true, ...overlay }: OverlayProps) {
  const id = useId();
  const isParentOpen = use(LayerOpenContext);
  if (!isOpen || !isParentOpen) return null;
  return (
    <InheritedContexts upTo={OverlayContext}>
      {(provide) => <OpenOverlay {...overlay} id={id} provide={provide} />}
    </InheritedContexts>
  );
}

/** False outside the screens, where the global modals are. */
function useIsCovered() {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() === false);
}

function OpenOverlay({
  id,
  provide,
  onRequestClose,
  keepsKeyboard,
  children,
}: Omit<OverlayProps, 'isOpen'> & { id: string; provide: Provide }) {
  const layers = use(OverlayContext);
  // Content that opens again while it still fades out starts afresh too.
  const opening = useId();
  const isHidden = useIsCovered();
  const [hasFailed, setHasFailed] = useState(false);

  const fail = () => {
    setHasFailed(true);
    showToast('打开失败，请稍后再试');
    onRequestClose?.();
  };

  // On a phone a press leaves the focus in its text field, whose keyboard would cover the layer.
  useLayoutEffect(() => {
    if (!isHidden && !keepsKeyboard) Keyboard.dismiss();
  }, [isHidden, keepsKeyboard]);

  useLayoutEffect(() => {
    if (hasFailed) return layers?.close(id);
    const content = (
      <ErrorBoundary key={opening} fallback={false} onError={fail}>
        <Suspense>
          {/* A list in the overlay must not move the header of the tab page below. */}
          {provide(<TabPageContext value={null}>{children}</TabPageContext>)}
        </Suspense>
      </ErrorBoundary>
    );
    layers?.show({ id, isHidden, onRequestClose, content });
  });
  useLayoutEffect(() => () => layers?.close(id), [layers, id]);

  return null;
}
