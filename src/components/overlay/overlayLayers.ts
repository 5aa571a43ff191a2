import { createContext, type ReactNode } from 'react';

/** A dialog or a sheet above the screens. */
export interface OverlayLayer {
  id: string;
  isOpen: boolean;
  /** Its screen is covered. It stays mounted, to come back as it was. */
  isHidden: boolean;
  /** What it last rendered while open; a closing layer keeps it until it is gone. */
  content: ReactNode;
  onRequestClose?: () => void;
}

export type OverlayLayers = ReturnType<typeof createOverlayLayers>;

export const OverlayContext = createContext<OverlayLayers | null>(null);

/** False inside a layer that is fading out. */
export const LayerOpenContext = createContext(true);

/** The layers of one host, the newest on top. */
export function createOverlayLayers() {
  let layers: readonly OverlayLayer[] = [];
  const listeners = new Set<() => void>();
  const set = (next: readonly OverlayLayer[]) => {
    layers = next;
    listeners.forEach((listener) => listener());
  };

  return {
    get: () => layers,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /** Opens a layer on top, or updates an open one's content. */
    show(layer: Omit<OverlayLayer, 'isOpen'>) {
      const shown = { ...layer, isOpen: true };
      const isShown = layers.some(({ id, isOpen }) => id === layer.id && isOpen);
      set(
        isShown
          ? layers.map((other) => (other.id === layer.id ? shown : other))
          : [...layers.filter(({ id }) => id !== layer.id), shown],
      );
    },
    /** Lets a layer fade out; the host removes it afterwards. */
    close(id: string) {
      if (!layers.some((layer) => layer.id === id && layer.isOpen)) return;
      set(layers.map((layer) => (layer.id === id ? { ...layer, isOpen: false } : layer)));
    },
    remove(id: string) {
      set(layers.filter((layer) => layer.id !== id || layer.isOpen));
    },
  };
}
