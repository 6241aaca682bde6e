import { startCrashReports, recordError, writeCrashLog } from '#/core/services/crashReports';
import { hideSecrets } from './hideSecrets';

/**
 * Reports a failure that was caught. Callers attach it to what may fail and go on; it never throws.
 *
 * `context` is one of `ExceptionContexts` as a rule, or the caught error itself.
 */
export function exceptionHandler(context: unknown, error?: unknown) {
  try {
    const text = hideSecrets(`${context} ${JSON.stringify(error)}`);
    writeCrashLog(text);
    recordError(new Error(text));
  } catch {
    // There is nobody left to tell.
  }
}

/** For `.catch`: the failure is reported under `context`, and the work goes on. */
export const reportAs = (context: string) => (error: unknown) => exceptionHandler(context, error);

startCrashReports(exceptionHandler);
