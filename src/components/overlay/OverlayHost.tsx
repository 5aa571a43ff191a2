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

import {
  createOverlayLayers,
  OverlayContext,
  type OverlayLayer,
} from '@/components/overlay/overlayLayers';
import { EASE_OUT } from '@/components/theme/motion';

const OPEN_MS = 220;
const CLOSE_MS = 160;

const ProgressContext = createContext<SharedValue<number> | null>(null);

/** How far the layer around has opened: 0 to 1, and back to 0 while it closes. */
export function useOverlayProgress(): SharedValue<number> {
  const progress = use(ProgressContext);
  if (!progress) throw new Error('useOverlayProgress stands outside an overlay');
  return progress;
}

/** Draws the open dialogs and sheets above the screens, its children. The toaster stands after it. */
export function OverlayHost({ children }: { children?: ReactNode }) {
  const [layers] = useState(createOverlayLayers);
  const shown = useSyncExternalStore(layers.subscribe, layers.get, layers.get);
  const top = shown.findLast(({ isOpen }) => isOpen);
  const closeTop = useEffectEvent(() => {
    top?.onRequestClose?.();
    return true;
  });

  const topId = top?.id;
  useEffect(() => {
    if (!topId) return;
    // The newest listener is asked first, so no screen below takes the key.
    const listener = BackHandler.addEventListener('hardwareBackPress', () => closeTop());
    return () => listener.remove();
  }, [topId]);

  return (
    <>
      <OverlayContext value={layers}>{children}</OverlayContext>
      {shown.map((layer) => (
        <Layer key={layer.id} layer={layer} onClosed={layers.remove} />
      ))}
    </>
  );
}

interface LayerProps {
  layer: OverlayLayer;
  onClosed: (id: string) => void;
}

function Layer({ layer: { id, isOpen, content }, onClosed }: LayerProps) {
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

  return (
    <KeyboardAvoidingView
      aria-modal={isOpen}
      behavior="padding"
      style={[StyleSheet.absoluteFill, styles.layer, !isOpen && styles.closing]}
    >
      <ProgressContext value={progress}>{content}</ProgressContext>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 100, elevation: 100, pointerEvents: 'box-none' },
  closing: { pointerEvents: 'none' },
});
