import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { AppState, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createListeners } from '../createListeners';
import { Spoken } from '../Spoken';
import { useTopLayer } from './layers';
import { ShieldedPlace } from './ShieldedPlace';

export interface ToastRequest {
  /** Where it appears. */
  placement?: 'top' | 'bottom';
  /** What a screen reader says. */
  text: string;
  /** Without it nothing shows: it is for what the screen tells the eye already. */
  render?: () => ReactNode;
  /** There is something to press in it. Others leave taps to what lies below. */
  takesTaps?: boolean;
  /** Milliseconds after which it goes by itself; without it, it stays until it is closed. */
  duration?: number;
  /**
   * Nobody reads in the background: it can be read after the return, for its whole time. Not for what may no longer be
   * true then, such as who leads.
   */
  waitsForReturn?: boolean;
}

interface ShownToast extends ToastRequest {
  id: string;
  endsAt: number;
  timer?: ReturnType<typeof setTimeout>;
}

let shown: readonly ShownToast[] = [];
let lastId = 0;
const listeners = createListeners();

function setShown(next: readonly ShownToast[]) {
  shown = next;
  listeners.notify();
}
const getShown = () => shown;

/** About as many letters as a small phone shows in a line. */
const LINE = 41;

/** How long a toast stays so that it can be read: three seconds for each line. */
export const timeToRead = (text: string) =>
  text.split('\n').reduce((time, line) => time + Math.ceil(line.length / LINE) * 3000, 0);

let isInBackground = false;
AppState.addEventListener('change', state => {
  isInBackground = state === 'background';
  if (state !== 'active') return;
  for (const toast of shown) {
    if (toast.waitsForReturn) beginTime(toast);
    // The timers of a phone stand still while it sleeps.
    else if (toast.endsAt < Date.now()) toasts.close(toast.id);
  }
});

function beginTime(toast: ShownToast) {
  if (!toast.duration) return;
  clearTimeout(toast.timer);
  toast.timer = setTimeout(() => {
    if (!toast.waitsForReturn || !isInBackground) toasts.close(toast.id);
  }, toast.duration);
}

/** Shows toasts above everything else, open sheets and dialogs included. */
export const toasts = {
  show(request: ToastRequest) {
    const endsAt = Date.now() + (request.duration ?? Infinity);
    const toast = { ...request, id: String(++lastId), endsAt };
    setShown([...shown, toast]);
    beginTime(toast);
    return toast.id;
  },
  close: (id: string) => setShown(shown.filter(each => each.id !== id)),
  closeAll: () => setShown([]),
  isActive: (id: string) => shown.some(each => each.id === id),
};

const SIDES = ['top', 'bottom'] as const;
const entering = { top: FadeInUp, bottom: FadeInDown };
const exiting = { top: FadeOutUp, bottom: FadeOutDown };

/** The toasts, while this layer is the topmost. */
export function Toasts({ layer }: { layer: number }) {
  const isOnTop = useTopLayer() === layer;
  const showing = useSyncExternalStore(listeners.subscribe, getShown, getShown);
  const insets = useSafeAreaInsets();
  if (!isOnTop) return null;

  return (
    <View style={styles.cover} pointerEvents="box-none">
      {SIDES.map(side => {
        const here = showing.filter(({ placement = 'bottom' }) => placement === side);
        return (
          <View
            key={side}
            pointerEvents="box-none"
            style={{
              paddingTop: insets.top + HEADER,
              paddingBottom: insets.bottom + (side === 'bottom' ? MAIN_BUTTON : 0),
            }}
          >
            <ShieldedPlace edge={side} takesTaps={here.some(({ takesTaps }) => takesTaps)}>
              {here.length
                ? here.map(toast => <SlidingToast key={toast.id} toast={toast} side={side} />)
                : null}
            </ShieldedPlace>
          </View>
        );
      })}
    </View>
  );
}

/** Those that have slid in. When a sheet opens or closes they move to another layer, and must not slide in once more. */
const arrived = new WeakSet<ShownToast>();

function SlidingToast({ toast, side }: { toast: ShownToast; side: 'top' | 'bottom' }) {
  const [isNew] = useState(() => !arrived.has(toast));
  useEffect(() => void arrived.add(toast), [toast]);
  return (
    <Spoken text={toast.text} pointerEvents="box-none" style={styles.spoken}>
      {toast.render ? (
        <Animated.View
          pointerEvents="box-none"
          entering={isNew ? entering[side].duration(200) : undefined}
          exiting={exiting[side].duration(150)}
        >
          {toast.render()}
        </Animated.View>
      ) : (
        <Text style={styles.unseen}>{toast.text}</Text>
      )}
    </Spoken>
  );
}

/** The head of a page holds its name and the way back: a toast at the top lies below it. */
const HEADER = 72;

/** A toast at the bottom stays clear of the page's main button and of the tab bar. */
const MAIN_BUTTON = 88;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', zIndex: 1000 },
  // In browsers a toast slides out as a copy, placed by its nearest positioned parent: not this one, which goes with it.
  spoken: { position: 'static' },
  // Android passes over what has no size or is wholly transparent.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
