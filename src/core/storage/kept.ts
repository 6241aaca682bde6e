import type { Reader } from '@sellvane/platform/readers';
import { useState, useSyncExternalStore } from 'react';
import { type ExceptionContext, exceptionHandler } from '#/core/reporting';
import { storage } from './storage';

/** Writes; a failure is reported under the context, if there is one, and goes no further. */
export function setKeyWithException(key: string, value: string, context?: ExceptionContext) {
  try {
    storage.set(key, value);
  } catch (error) {
    if (context) exceptionHandler(context, error);
  }
}

/** Reads a text; a failure is reported and reads as the empty text. */
export function getKeyWithExpection(key: string, context: ExceptionContext) {
  try {
    return storage.getString(key);
  } catch (error) {
    exceptionHandler(context, error);
    return '';
  }
}

export function deleteKeyWithExpection(key: string, context: ExceptionContext) {
  try {
    storage.remove(key);
  } catch (error) {
    exceptionHandler(context, error);
  }
}

/** Under what failures are reported; they go no further then. Without a context they reach the caller. */
interface Reports {
  read?: ExceptionContext;
  write?: ExceptionContext;
  remove?: ExceptionContext;
}

/**
 * A text that the device keeps. It reads as nothing until it is written, and as the empty text after a failure that was
 * reported: `read() || 'visible'` says what holds in place of both.
 */
export const keptText = <Text extends string = string>(key: string, reports: Reports = {}) => ({
  read: () =>
    (reports.read ? getKeyWithExpection(key, reports.read) : storage.getString(key)) as Text | '' | undefined,
  write(text: Text) {
    if (reports.write) setKeyWithException(key, text, reports.write);
    else storage.set(key, text);
  },
  remove() {
    if (reports.remove) deleteKeyWithExpection(key, reports.remove);
    else storage.remove(key);
  },
});

/**
 * A record that the device keeps as JSON. An older version, or somebody else, may have written another one: what the reader
 * makes nothing of always counts as absent, and the next write mends it.
 */
export function keptRecord<Stored extends object>(
  key: string,
  reader: Reader<Partial<Stored>>,
  whileAbsent: Stored,
  reports: Reports = {},
) {
  const { read, write, remove } = keptText(key, reports);

  let last = { text: '', record: whileAbsent };
  return {
    /** The same record until it is written anew, as `useKept` needs it. */
    read(): Stored {
      try {
        const text = read() ?? '';
        if (text !== last.text) {
          // What cannot be parsed is reported once, not at each drawing.
          last = { text, record: whileAbsent };
          last.record = { ...whileAbsent, ...reader(JSON.parse(text || '{}')) };
        }
        return last.record;
      } catch (error) {
        if (reports.read) exceptionHandler(reports.read, error);
        return whileAbsent;
      }
    },
    write: (record: Stored) => write(JSON.stringify(record)),
    remove,
    isKept: () => Boolean(read()),
  };
}

const followStore = (onChange: () => void) => {
  const listener = storage.addOnValueChangedListener(onChange);
  return () => listener.remove();
};

/** A kept value, whoever changes it, and the way to change it: `useKept(getSelectedCity, setSelectedCity)`. */
export function useKept<Value, Change extends Value>(read: () => Value, write: (value: Change) => void) {
  const stored = useSyncExternalStore(followStore, read);
  // What the device cannot keep holds at least as long as its screen does.
  const [unkept, setUnkept] = useState<{ value: Value; inPlaceOf: Value }>();

  const change = (value: Change) => {
    write(value);
    setUnkept(read() === stored ? { value, inPlaceOf: stored } : undefined);
  };
  return [unkept && unkept.inPlaceOf === stored ? unkept.value : stored, change] as const;
}
