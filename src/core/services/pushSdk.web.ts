import { isWeb } from '@sellvane/platform/device';
import type { PushTap } from './pushSdk';
import { isSandbox } from './sandbox';
import { serviceRecord } from './serviceRecord';

// The web build has no push notifications. The phone preview gets its taps from the local back end.
const isOn = isSandbox && !isWeb;

let handler: ((tap: PushTap) => void) | null = null;

export function start() {
  if (!isOn) return;
  new EventSource('/sandbox/push').addEventListener('message', ({ data }: MessageEvent<string>) =>
    handler?.({ data: { payload: JSON.parse(data) } }),
  );
}

export function setUser(id: string, email: string) {
  if (!isOn || !serviceRecord) return;
  // The service takes a second id for a new one of the same person, who then gets the notifications of both.
  const known = serviceRecord.pushUser?.id ?? id;
  if (known !== id)
    reportError(new Error(`The push service joins ${id} with ${known}, who has not signed out`));
  serviceRecord.pushUser = { id, email };
}

export function clearUser() {
  if (isOn && serviceRecord) serviceRecord.pushUser = null;
}

/** The service knows one handler: a new one takes the place of the former. Returns what removes this one and no other. */
export function onPushTap(next: (tap: PushTap) => void) {
  handler = next;
  return () => {
    if (handler === next) handler = null;
  };
}
