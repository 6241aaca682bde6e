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

/** Reads a record that is stored as JSON. One that cannot be read counts as absent, and the next write mends it. */
export function getRecord<Stored extends object>(key: string): Partial<Stored> {
  try {
    const stored: unknown = JSON.parse(storage.getString(key) || '{}');
    return typeof stored === 'object' ? { ...stored } : {};
  } catch {
    return {};
  }
}

export function deleteKeyWithExpection(key: string, context: ExceptionContext) {
  try {
    storage.remove(key);
  } catch (error) {
    exceptionHandler(context, error);
  }
}
