import { useSyncExternalStore } from 'react';

/**
 * Phones draw every open overlay in a window of its own, so what must lie above all of them (a toast) is
 * drawn inside the topmost one. Layers are numbered as they open; the app itself is the ground.
 */
export const GROUND = 0;

const open = new Set<number>();
const listeners = new Set<() => void>();
let last = GROUND;

export const newLayer = () => ++last;

export function openLayer(layer: number) {
  open.add(layer);
  listeners.forEach(tell => tell());
  return () => {
    open.delete(layer);
    listeners.forEach(tell => tell());
  };
}

const follow = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const topLayer = () => Math.max(GROUND, ...open);

export const useTopLayer = () => useSyncExternalStore(follow, topLayer, topLayer);
