import { hideSecrets } from './hideSecrets';

/** An error to report under this message. It keeps the stack of its cause, and no token. */
export function errorToReport(message: string, cause: unknown) {
  const error = new Error(hideSecrets(message));
  if (cause instanceof Error && cause.stack) error.stack = hideSecrets(cause.stack);
  return error;
}
