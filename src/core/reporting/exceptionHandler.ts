import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { recordError, startCrashReports, writeCrashLog } from '#/core/services/crashReports';
import { errorToReport } from './errorToReport';

/** JSON leaves out an error's name and message. */
const withMessages = (_: string, value: unknown) =>
  value instanceof Error ? { ...value, name: value.name, message: value.message } : value;

/**
 * Reports a failure that was caught. Callers attach it to what may fail and go on; it never throws.
 *
 * `context` is one of `ExceptionContexts` as a rule, or the caught error itself.
 */
export function exceptionHandler(context: unknown, error?: unknown) {
  // An answer that nobody waits for any more is no fault.
  if (isLate(context) || isLate(error)) return;
  try {
    const report = errorToReport(`${context} ${JSON.stringify(error, withMessages)}`, error ?? context);
    writeCrashLog(report.message);
    recordError(report);
  } catch {
    // There is nobody left to tell.
  }
}

/** For `.catch`: the failure is reported under `context`, and the work goes on. */
export const reportAs = (context: string) => (error: unknown) => exceptionHandler(context, error);

startCrashReports(exceptionHandler);
