import { hasFirebase, openFirebase } from './firebase.web';
import { isSandbox } from './sandbox';

let values: Record<string, string> = {};

/** Fetches and activates the values. Fails when the service cannot be reached. */
export async function fetchRemoteValues(defaults: Record<string, string | boolean>) {
  if (isSandbox) {
    const answer = await fetch('/sandbox/flags');
    const flags = (await answer.json()) as Record<string, unknown>;
    values = Object.fromEntries(Object.entries(flags).map(([key, value]) => [key, String(value)]));
  } else if (hasFirebase()) {
    const [app, { activate, fetchConfig, getAll, getRemoteConfig }] = await Promise.all([
      openFirebase(),
      import('firebase/remote-config'),
    ]);
    const config = getRemoteConfig(app);
    config.defaultConfig = defaults;
    config.settings.minimumFetchIntervalMillis = 0;
    try {
      await fetchConfig(config);
      await activate(config);
    } finally {
      // Without a connection the values of an earlier visit stay in force.
      values = Object.fromEntries(
        Object.entries(getAll(config)).map(([key, value]) => [key, value.asString()]),
      );
    }
  }
}

/** The value in force, as text. Undefined when the service knows none. */
export const readRemoteValue = (key: string): string | undefined => values[key];
