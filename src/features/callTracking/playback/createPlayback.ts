import { createListeners } from '@sellvane/platform/createListeners';
import { isIOS } from '@sellvane/platform/device';
import { type ExceptionContext, ExceptionContexts, exceptionHandler } from '#/core/reporting';

/** Times are milliseconds throughout. */
export interface SoundStatus {
  isPlaying: boolean;
  hasEnded: boolean;
  position: number;
  /** 0 while it is not known: a stream may come without it. */
  length: number;
}

interface Sound {
  /** Whether it plays now: a browser refuses when the tap that asked for the recording is too long ago. */
  play: () => boolean;
  pause: () => void;
  seek: (position: number) => void;
  unload: () => void;
}

export interface Listener {
  onStatus: (status: SoundStatus) => void;
  onFailure: (failure: unknown) => void;
  /** More of the recording has come. Only browsers wait for all of it, and say so. */
  onPiece: () => void;
  /** Ends the loading. A browser would keep the next request for the same recording waiting behind one that hangs. */
  signal: AbortSignal;
}

/** Begins to load a recording. Its first status says that it is loaded. */
export type OpenSound = (recording: string, listener: Listener) => Promise<Sound>;

/** What the player of one recording shows. */
export interface PlayerState {
  phase: 'idle' | 'loading' | 'playing' | 'paused';
  position: number;
  /** 0 until the recording has been loaded once, and for one that came without it. */
  length: number;
}

const UNPLAYED: PlayerState = { phase: 'idle', position: 0, length: 0 };

/** A recording that stands still with less than this left has ended. */
const END = 500;
/** A recording that still comes may take its time. It is given up after so long without any more of it. */
const LONGEST_SILENCE = 20_000;

interface Surroundings {
  openSound: OpenSound;
  /** Renews the access token. The way to a recording goes past the client, which would do so itself. */
  renewAccess: () => Promise<unknown>;
  /** Sound begins, or goes on after a pause. */
  onPlay: () => void;
  onUnplayable: () => void;
}

interface Turn {
  recording: string;
  hasRenewed: boolean;
  sound?: Sound;
  loading: AbortController;
  loadTimer?: ReturnType<typeof setTimeout>;
}

export type Playback = ReturnType<typeof createPlayback>;

/**
 * Plays the recordings of a list, one at a time. It knows them by their address and not by their rows, which the list
 * hands on to other calls as it scrolls.
 */
export function createPlayback({ openSound, renewAccess, onPlay, onUnplayable }: Surroundings) {
  const states = new Map<string, PlayerState>();
  const listeners = createListeners();
  /** The one recording that is loaded, or on its way. */
  let current: Turn | undefined;

  const stateOf = (recording: string) => states.get(recording) ?? UNPLAYED;
  const soundOf = (recording: string) =>
    current?.recording === recording && stateOf(recording).phase !== 'loading' ? current.sound : undefined;

  function show(recording: string, change: Partial<PlayerState>) {
    states.set(recording, { ...stateOf(recording), ...change });
    listeners.notify();
  }

  /** Its player goes on showing how far it has come. */
  function stop() {
    if (!current) return;
    const { recording, sound, loading, loadTimer } = current;
    current = undefined;
    clearTimeout(loadTimer);
    loading.abort();
    attempt(sound?.unload, ExceptionContexts.SOUND_UNLOAD_ASYNC_EXCEPTION);
    show(recording, { phase: 'idle' });
  }

  function rewind(recording: string) {
    stop();
    show(recording, { position: 0 });
  }

  function resume({ recording, sound }: Turn) {
    const isPlaying = attempt(sound?.play, ExceptionContexts.PLAY_AUDIO_EXCEPTION);
    show(recording, { phase: isPlaying ? 'playing' : 'paused' });
    if (isPlaying) onPlay();
  }

  function fail(turn: Turn, failure: unknown) {
    if (turn !== current) return;
    exceptionHandler(ExceptionContexts.LOAD_AUDIO_FUNCTION, failure);
    stop();
    onUnplayable();
  }

  function failOnce(turn: Turn, failure: unknown) {
    if (turn !== current) return;
    const { phase, position, length } = stateOf(turn.recording);
    // A player does not say why it was refused. Most often the token has expired, so a new one gets another try.
    if (phase === 'loading' && !turn.hasRenewed) void load(turn.recording, true);
    // An iPhone may take the end of a recording without a length for a failure.
    else if (isIOS && position > 0 && !length) rewind(turn.recording);
    else fail(turn, failure);
  }

  function follow(turn: Turn, { isPlaying, hasEnded, position, length }: SoundStatus) {
    if (turn !== current) return;
    const shown = stateOf(turn.recording);
    if (hasEnded && !position && !shown.position) fail(turn, new Error('The recording is empty'));
    else if (shown.phase === 'loading') {
      clearTimeout(turn.loadTimer);
      show(turn.recording, { length });
      resume(turn);
    } else if (hasEnded || (!isPlaying && shown.length && length - position < END)) rewind(turn.recording);
    else show(turn.recording, { position });
  }

  function goOnWaiting(turn: Turn) {
    clearTimeout(turn.loadTimer);
    turn.loadTimer = setTimeout(
      () => fail(turn, new Error('No more of the recording came')),
      LONGEST_SILENCE,
    );
  }

  async function load(recording: string, hasRenewed = false) {
    stop();
    const turn: Turn = { recording, hasRenewed, loading: new AbortController() };
    current = turn;
    goOnWaiting(turn);
    show(recording, { phase: 'loading', position: 0 });
    try {
      if (hasRenewed) await renewAccess();
      turn.sound = await openSound(recording, {
        onStatus: status => follow(turn, status),
        onFailure: failure => failOnce(turn, failure),
        onPiece: () => goOnWaiting(turn),
        signal: turn.loading.signal,
      });
      if (turn !== current) turn.sound.unload();
    } catch (failure) {
      failOnce(turn, failure);
    }
  }

  return {
    stateOf,
    subscribe: listeners.subscribe,
    playAudio(recording: string) {
      if (current?.recording !== recording) void load(recording);
      else if (stateOf(recording).phase === 'paused') resume(current);
    },
    pauseAudio(recording: string) {
      const sound = soundOf(recording);
      if (!sound) return;
      show(recording, { phase: 'paused' });
      attempt(sound.pause, ExceptionContexts.PAUSE_AUDIO_EXCEPTION);
    },
    seekAudio(recording: string, position: number) {
      const sound = soundOf(recording);
      if (!sound) return;
      if (position === 0) return rewind(recording);
      show(recording, { position });
      sound.seek(position);
    },
    stop,
  };
}

function attempt<Outcome>(step: (() => Outcome) | undefined, context: ExceptionContext) {
  try {
    return step?.();
  } catch (failure) {
    exceptionHandler(context, failure);
  }
}
