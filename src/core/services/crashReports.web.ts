import { keep, serviceRecord } from './serviceRecord';

let log: string[] = [];

export function startCrashReports(onUncaught: (description: string) => void) {
  // Some browser notices arrive as errors without an error object; they are no failures.
  addEventListener('error', ({ error }) => {
    if (error) onUncaught(String(error));
  });
  addEventListener('unhandledrejection', ({ reason }) => onUncaught(String(reason)));
}

export function writeCrashLog(line: string) {
  if (serviceRecord) keep(log, line);
}

/** The crash-reporting service has no browser side: failures stay in the record. */
export function recordError(error: Error) {
  if (!serviceRecord) return;
  keep(serviceRecord.reports, { message: error.message, log });
  log = [];
  if (__DEV__) console.warn(error.message);
}
