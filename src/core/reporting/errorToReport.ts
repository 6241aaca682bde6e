/** An error to report under this message. It keeps the stack of its cause, and no token. */
export function errorToReport(message: string, cause: unknown) {
  const error = new Error(hideSecrets(message));
  if (cause instanceof Error && cause.stack) error.stack = hideSecrets(cause.stack);
  return error;
}

const SECRETS: [RegExp, string][] = [
  [/("[^"]*(?:token|password|secret)[^"]*":)"(?:[^"\\]|\\.)*"/gi, '$1"…"'],
  [/([?&][^=&#\s"]*token=)[^&#\s"]+/gi, '$1…'],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, '…'],
];

/** Answers and page addresses may carry tokens that open a session. They must not reach logs or reports. */
export const hideSecrets = (text: string) =>
  SECRETS.reduce((shown, [pattern, instead]) => shown.replace(pattern, instead), text);
