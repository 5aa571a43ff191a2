import type { ReactNode } from 'react';

/** What lies above the screens: dialogs and sheets, the newest on top. */
export interface OverlayLayer {
  id: string;
  isOpen: boolean;
  /** What it last drew while open; a closing layer keeps it until it is gone. */
  content: ReactNode;
  onRequestClose?: () => void;
}

let layers: readonly OverlayLayer[] = [];
const listeners = new Set<() => void>();

function setLayers(next: readonly OverlayLayer[]) {
  layers = next;
  listeners.forEach((listener) => listener());
}

export const getOverlayLayers = () => layers;

export function subscribeToOverlayLayers(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function showOverlayLayer(layer: Omit<OverlayLayer, 'isOpen'>) {
  const shown = { ...layer, isOpen: true };
  const stands = layers.some(({ id, isOpen }) => id === layer.id && isOpen);
  setLayers(
    stands
      ? layers.map((other) => (other.id === layer.id ? shown : other))
      : [...layers.filter(({ id }) => id !== layer.id), shown],
  );
}

/** Lets a layer fade out; the host removes it afterwards. */
export function closeOverlayLayer(id: string) {
  if (!layers.some((layer) => layer.id === id && layer.isOpen)) return;
  setLayers(layers.map((layer) => (layer.id === id ? { ...layer, isOpen: false } : layer)));
}

export function removeOverlayLayer(id: string) {
  setLayers(layers.filter((layer) => layer.id !== id || layer.isOpen));
}
