const NAMES = ['access-token', 'client', 'uid'] as const;

export type SessionTokens = Partial<Record<(typeof NAMES)[number], string>>;

/** The auction session. Every request reads it at the moment it leaves. */
export const SessionHeaders: SessionTokens = {};

export function sessionTokensOf(headers: Record<string, string | undefined>): SessionTokens {
  return Object.fromEntries(NAMES.flatMap(name => (headers[name] ? [[name, headers[name]]] : [])));
}

/** Takes over the session headers that an answer carries; the others keep their values. */
export function updateHeaders(headers?: Record<string, string | undefined>) {
  if (headers) Object.assign(SessionHeaders, sessionTokensOf(headers));
}

export function clearHeaders() {
  for (const name of NAMES) delete SessionHeaders[name];
}
