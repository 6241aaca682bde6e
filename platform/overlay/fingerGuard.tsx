import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { Dimensions, StyleSheet, type ViewStyle } from 'react-native';
import { createListeners } from '../createListeners';
import { isRTL } from '../mirror';
import { TIME_TO_TAP } from './aimedAt';
import { afterTap, isAskedFor, lastPress } from './finger';
import { GROUND, useTopLayer } from './layers';
import { TapShield } from './TapShield';

/** Hardly any page binds somebody, so whoever opens one may scroll at once, or go back twice. */
const TIME_ON_PAGE = 150;
/** What asks something is not answered unread, be it by the third of three quick taps while its sheet slides in. */
const TIME_TO_READ = 800;
/** "Close" may be tapped twice, however soon the sheet or dialog has gone. */
const TIME_AFTER_CLOSING = 400;
/** The second tap of a double one lands within this distance of the first. */
const REACH = 48;
/** Who types on a phone is later to notice that the keyboard has gone. */
const TIME_TO_TYPE = 1000;

interface Guard {
  area: ViewStyle;
  /** In milliseconds, from when it is drawn. Without it, a page has its own time, and so have the sheets and dialogs above. */
  time?: number;
}

let guards: readonly Guard[] = [];
const listeners = createListeners();
const getGuards = () => guards;

function setGuards(next: readonly Guard[]) {
  guards = next;
  listeners.notify();
}

const guardAll = (time: number) => setGuards([...guards, { area: StyleSheet.absoluteFill, time }]);

/**
 * Call it when a press has brought something up under the finger. A second tap was meant for what was there before, so for
 * a moment that place takes none; everywhere else the new thing can be tapped at once.
 */
export function guardFinger(time?: number) {
  const press = lastPress();
  if (!press) return;
  const start = isRTL ? Dimensions.get('window').width - press.x : press.x;
  const area = { left: start - REACH, top: press.y - REACH, width: 2 * REACH, height: 2 * REACH };
  setGuards([...guards, { area, time }]);
}

/** Call it instead on a page that asks something. Sheets and dialogs always do. */
export const guardQuestion = () => guardFinger(TIME_TO_READ);

/**
 * Call it when the whole window shows something else. If nobody has asked for that, a finger may be on its way to what was
 * there before, wherever that was.
 */
export function guardNews(time?: number) {
  if (isAskedFor()) guardFinger(time);
  else guardAll(TIME_TO_TAP);
}

/** Call it instead when a sheet or dialog begins to close: what it has covered comes back under the finger. */
export const guardCovered = () => guardNews(TIME_AFTER_CLOSING);

/** Call it instead when somebody was typing: the keyboard goes, and the next taps were meant for its keys. */
export const guardTyping = () => guardAll(TIME_TO_TYPE);

/**
 * For what comes in the place of something else, such as a price after its spinner: nobody aims at that, but a second tap
 * may still follow the one that has asked for it.
 */
export const useFingerGuard = (shown?: unknown) => useLayoutEffect(guardFinger, [shown]);

/** The same for a page that asks something. */
export const useQuestionGuard = (shown?: unknown) => useLayoutEffect(guardQuestion, [shown]);

/** What takes those taps, while this layer is the topmost. It must be drawn last. */
export function FingerGuard({ layer }: { layer: number }) {
  const isOnTop = useTopLayer() === layer;
  const current = useSyncExternalStore(listeners.subscribe, getGuards, getGuards);
  if (!isOnTop) return null;
  const usual = layer === GROUND ? TIME_ON_PAGE : TIME_TO_READ;
  return current.map((guard, index) => <GuardedPlace key={index} guard={guard} time={guard.time ?? usual} />);
}

function GuardedPlace({ guard, time }: { guard: Guard; time: number }) {
  // No timer is cleared: when a sheet has left, the page below sets a shorter one, and the first to end counts.
  useEffect(
    () => void setTimeout(() => afterTap(() => setGuards(guards.filter(each => each !== guard))), time),
    [guard, time],
  );
  return <TapShield style={guard.area} />;
}
