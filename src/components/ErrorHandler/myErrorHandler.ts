import { errorToReport } from '#/core/reporting';
import { recordError, writeCrashLog } from '#/core/services/crashReports';

/** Reports what an error boundary caught. Answers of the marketplace may be thrown as well as errors. */
export function myErrorHandler(caught: unknown) {
  const error = errorToReport(messageOf(caught), caught);
  writeCrashLog(error.message);
  recordError(error);
}

const messageOf = (caught: unknown) => {
  const { message } = Object(caught) as { message?: unknown };
  return typeof message === 'string' ? message : String(JSON.stringify(caught));
};
