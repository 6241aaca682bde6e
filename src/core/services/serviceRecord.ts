/** What a browser would have sent to the outside services. */
export interface ServiceRecord {
  events: { name: string; params: Record<string, unknown> }[];
  /** One entry a failure, with the lines that were logged before it. */
  reports: { message: string; log: string[] }[];
  /** The user as known to the services: analytics and push each keep their own. */
  analyticsUser: string | null;
  pushUser: { id: string; email: string } | null;
  /** The root stack's screens, the topmost last. */
  stack?: readonly { name: string; params?: object }[];
}

declare global {
  var __sellvane: ServiceRecord | undefined;
}

const KEPT = 1000;

const isKept = __DEV__ || process.env.EXPO_PUBLIC_SANDBOX === '1';

/**
 * In the browser of a developer or a test, `window.__sellvane` holds what the app told its outside services, and
 * which screens it has open. Null in every other build.
 */
export const serviceRecord: ServiceRecord | null = isKept
  ? (globalThis.__sellvane ??= { events: [], reports: [], analyticsUser: null, pushUser: null })
  : null;

export function recordStack(state?: { routes: ServiceRecord['stack'] }) {
  if (serviceRecord) serviceRecord.stack = state?.routes;
}

export function keep<Entry>(entries: Entry[], entry: Entry) {
  entries.push(entry);
  if (entries.length > KEPT) entries.shift();
}
