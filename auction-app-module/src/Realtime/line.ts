import { createListeners } from '@sellvane/platform/createListeners';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { isTimeUncertain } from '../Time/useClock';
import type { RealtimeConnection } from './connection';
import { countReceived } from './insideSdk';

/** From an answer to the next question. */
const PAUSE = 3000;
/** How long the line may bring nothing while a question is open: longer after each silence, and where answers are slow. */
const SHORTEST_WAIT = 3000;
const LONGEST_WAIT = 15_000;
/** A line seldom outlives a longer stay in the background. */
const SHORT_ABSENCE = 30_000;

/** "behind": the listeners may have missed something. Without a listener, nobody looks after the line. */
type LineState = 'unwatched' | 'behind' | 'upToDate';

const readers = createListeners();
let current: LineState = 'unwatched';
let watchers = 0;
let endWatch: () => void;

/**
 * Whether the line to the database is up and the listeners have heard all that it holds. Right after a reconnect it is
 * not so yet. Whatever binds the bidder to a price waits for it.
 */
export const useIsUpToDate = () => useLineState() === 'upToDate';

export const useLineState = () => useSyncExternalStore(readers.subscribe, () => current);

function tell(state: LineState) {
  current = state;
  readers.notify();
}

/** Looks after the line for as long as anybody listens. */
export function watchLine(sdk: RealtimeConnection) {
  watchers += 1;
  if (watchers === 1) endWatch = watch(sdk);
  return () => {
    watchers -= 1;
    if (watchers === 0) endWatch();
  };
}

/**
 * A line can die without being closed: in a tunnel, or while a phone sleeps. The SDK would notice only after minutes,
 * so the database is asked something every few seconds, and a line that brings nothing meanwhile is opened anew. A slow
 * one is left alone: its answer waits behind a list, which would have to come again from its beginning.
 */
function watch({ database, get, goOffline, goOnline, onValue, ref }: RealtimeConnection) {
  let wait = SHORTEST_WAIT;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastQuestion = 0;
  let isOpen = false;
  let leftAt = Infinity;

  const rest = () => {
    lastQuestion += 1;
    clearTimeout(timer);
    tell('unwatched');
  };

  const reopen = () => {
    goOffline(database);
    goOnline(database);
  };

  const awaitAnswer = () => {
    clearTimeout(timer);
    const received = countReceived(database);
    timer = setTimeout(() => {
      tell('behind');
      if (countReceived(database) > received) return awaitAnswer();
      wait = Math.min(wait * 2, LONGEST_WAIT);
      awaitAnswer();
      reopen();
    }, wait);
  };

  const ask = async () => {
    lastQuestion += 1;
    const question = lastQuestion;
    const askedAt = performance.now();
    awaitAnswer();
    // Nothing lies there, and a refusal is an answer too. It comes after everything that the listeners have missed,
    // since they have asked before: the database answers in turn.
    await get(ref(database, 'sign_of_life')).catch(() => {});
    if (question !== lastQuestion) return;
    tell('upToDate');
    wait = Math.min(Math.max(SHORTEST_WAIT, 2 * (performance.now() - askedAt)), LONGEST_WAIT);
    clearTimeout(timer);
    // Only a line that opens tells the time.
    timer = setTimeout(() => (isTimeUncertain() ? reopen() : void ask()), PAUSE);
  };

  const startAnew = () => {
    tell('behind');
    void ask();
  };

  const endConnection = onValue(ref(database, '.info/connected'), connected => {
    isOpen = Boolean(connected.val());
    startAnew();
  });
  const appState = AppState.addEventListener('change', state => {
    if (state === 'background') {
      // The database tells its time as a line opens. A phone that falls asleep just then would read it late.
      leftAt = isOpen ? performance.now() : -Infinity;
      rest();
    }
    if (state === 'active') {
      startAnew();
      if (performance.now() - leftAt > SHORT_ABSENCE || isTimeUncertain()) reopen();
      leftAt = Infinity;
    }
  });
  return () => {
    endConnection();
    appState.remove();
    rest();
  };
}
