import { useSyncExternalStore } from 'react';
import { createListeners } from '../createListeners';
import { keepFocus } from './focusTrail';

/**
 * Phones draw every open overlay in a window of its own, so what must lie above all of them (a toast) is
 * drawn inside the topmost one. Layers are numbered as they open; the app itself is the ground.
 */
export const GROUND = 0;

/** A sheet has slid out by then. */
const TIME_TO_CLOSE = 800;

/** The open layers, each with what asks it to close. */
const open = new Map<number, () => void>();
const listeners = createListeners();
let last = GROUND;

export const newLayer = () => ++last;

export function openLayer(layer: number, close: () => void) {
  const giveFocusBack = keepFocus(layer, topLayer());
  open.set(layer, close);
  listeners.notify();
  return () => {
    open.delete(layer);
    listeners.notify();
    giveFocusBack();
  };
}

const topLayer = () => Math.max(GROUND, ...open.keys());

export const useTopLayer = () => useSyncExternalStore(listeners.subscribe, topLayer, topLayer);

/** Resolves as soon as it is true of the open layers, at the latest when the slowest sheet has slid out. */
const once = (isTrue: () => boolean) =>
  new Promise<void>(resolve => {
    if (isTrue()) return resolve();
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const timer = setTimeout(end, TIME_TO_CLOSE);
    const stop = listeners.subscribe(() => isTrue() && end());
  });

/** Resolves when the layer that is on top now has gone. */
export function topLayerClosed() {
  const layer = topLayer();
  return once(() => !open.has(layer));
}

/**
 * Asks every open layer to close, as the back button would, and waits for them to go: they would lie over a screen that
 * is opened from outside. One that refuses stays.
 */
export function closeLayers() {
  open.forEach(close => close());
  return once(() => open.size === 0);
}
