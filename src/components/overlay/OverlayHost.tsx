import { NavigationContainerRefContext } from '@react-navigation/native';
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { BackHandler, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { DoubleTapGuard } from '@/components/overlay/DoubleTapGuard';
import {
  createOverlayLayers,
  LayerOpenContext,
  OverlayContext,
  type OverlayLayer,
  type OverlayLayers,
} from '@/components/overlay/overlayLayers';
import { EASE_OUT } from '@/components/theme/motion';
import { inert } from '@/platform/touch';

const OPEN_MS = 220;
const CLOSE_MS = 160;

const ProgressContext = createContext<SharedValue<number> | null>(null);

/** The enclosing layer's transition progress: 0 to 1, and back to 0 while it closes. */
export function useOverlayProgress(): SharedValue<number> {
  const progress = use(ProgressContext);
  if (!progress) throw new Error('useOverlayProgress is used outside an overlay');
  return progress;
}

function useFrontScreen(): string | undefined {
  const navigation = use(NavigationContainerRefContext);
  const subscribe = (onChange: () => void) =>
    navigation?.addListener('state', onChange) ?? (() => {});
  return useSyncExternalStore(subscribe, () => {
    const state = navigation?.getRootState();
    return state?.routes[state.index].key;
  });
}

/** Renders the open dialogs and sheets above the screens, its children. The toaster is rendered after it. */
export function OverlayHost({ children }: { children?: ReactNode }) {
  const [layers] = useState(createOverlayLayers);
  const shown = useSyncExternalStore(layers.subscribe, layers.get, layers.get);
  const top = shown.findLast(({ isOpen, isHidden }) => isOpen && !isHidden);
  const closeTop = useEffectEvent(() => {
    top?.onRequestClose?.();
    return true;
  });

  const topId = top?.id;
  const frontScreen = useFrontScreen();
  useEffect(() => {
    if (!topId) return;
    // The newest listener is asked first, so no screen below takes the key.
    const listener = BackHandler.addEventListener('hardwareBackPress', () => closeTop());
    return () => listener.remove();
  }, [topId]);

  return (
    <DoubleTapGuard frontKey={`${frontScreen} ${topId}`}>
      <OverlayContext value={layers}>{children}</OverlayContext>
      {shown.map((layer) => (
        <Layer key={layer.id} layer={layer} layers={layers} isTop={layer === top} />
      ))}
    </DoubleTapGuard>
  );
}

interface LayerProps {
  layer: OverlayLayer;
  layers: OverlayLayers;
  isTop: boolean;
}

function Layer({ layer: { id, isOpen, isHidden, content }, layers, isTop }: LayerProps) {
  const onClosed = layers.remove;
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(
      withTiming(
        isOpen ? 1 : 0,
        { duration: isOpen ? OPEN_MS : CLOSE_MS, easing: EASE_OUT },
        (finished) => {
          'worklet';
          if (finished && !isOpen) scheduleOnRN(onClosed, id);
        },
      ),
    );
  }, [id, isOpen, progress, onClosed]);

  const isActive = isOpen && !isHidden;
  return (
    <KeyboardAvoidingView
      // Two modal siblings would hide each other from a screen reader.
      aria-modal={isTop}
      aria-hidden={isHidden}
      behavior="padding"
      {...(isActive ? undefined : inert)}
      style={[
        StyleSheet.absoluteFill,
        styles.layer,
        !isActive && styles.inactive,
        isHidden && hidden,
      ]}
    >
      <ProgressContext value={progress}>
        <LayerOpenContext value={isOpen}>
          {/* Innermost: an overlay in this one inherits only the contexts below it. */}
          <OverlayContext value={layers}>{content}</OverlayContext>
        </LayerOpenContext>
      </ProgressContext>
    </KeyboardAvoidingView>
  );
}

/** Inline, as on a covered screen, so that the browser keeps its scroll offsets (see `keepCoveredScreens`). */
const hidden = { display: 'none' } as const;

const styles = StyleSheet.create({
  layer: { pointerEvents: 'box-none' },
  inactive: { pointerEvents: 'none' },
});
