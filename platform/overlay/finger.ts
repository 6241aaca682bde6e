import type { GestureResponderEvent } from 'react-native';
import { isDrawnByBrowser } from '../device';

/** What a press brings up comes within this time, in milliseconds, also on a slow phone. */
const REACTION = 300;
/** A browser gives a tap to what lies there up to this long after the finger has left. */
const CLICK = 100;

let press: { x: number; y: number } | undefined;
let lastUse = -Infinity;
/** Browsers only: on phones a tap goes to what the finger came down on. */
let isDown = false;

/** Where a finger came down last. */
export const lastPress = () => press;

/** For what is done without touching the app, such as the phone's back button. */
export const noteUse = () => void (lastUse = performance.now());

/** Whether what changes right now is what somebody has just asked for. Otherwise it changes by itself. */
export const isAskedFor = () => performance.now() - lastUse < REACTION;

/** For the root view of each window: follows the fingers. */
export const followFinger = {
  onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    press = { x: pageX, y: pageY };
    noteUse();
    return false;
  },
  onTouchEndCapture: noteUse,
};

if (isDrawnByBrowser) {
  const follow = ({ type, pointerType }: PointerEvent) => {
    noteUse();
    // A mouse taps only what it has pressed. The menu that its right button opens keeps the release to itself.
    isDown = type === 'pointerdown' && pointerType !== 'mouse';
  };
  for (const each of ['pointerdown', 'pointerup', 'pointercancel'] as const)
    addEventListener(each, follow, true);
  addEventListener('keydown', noteUse, true);
}

const waiting: (() => void)[] = [];

/** Runs it at once, or as soon as a tap that has begun is over. What was to come before it still does. */
export function afterTap(next: () => void) {
  waiting.push(next);
  if (waiting.length === 1) goOn();
}

function goOn() {
  const rest = isDrawnByBrowser ? (isDown ? CLICK : lastUse + CLICK - performance.now()) : 0;
  if (rest > 0) setTimeout(goOn, rest);
  else for (const next of waiting.splice(0)) next();
}
