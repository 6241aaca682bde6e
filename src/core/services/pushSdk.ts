import { isIOS } from '@sellvane/platform/device';
import { MOENGAGE_APP_ID } from '#/core/settings';
import { hasNativeModule } from './native';

/** What the push service tells about a notification that the user tapped. Its content comes from outside: check it. */
export interface PushTap {
  data?: { payload?: Record<string, unknown> };
}

/** The part of the package that is used here. Its own types are sources that do not pass this project's checks. */
interface MoEngage {
  initialize(appId: string): void;
  registerForPush(): void;
  requestPushPermissionAndroid(): void;
  identifyUser(id: string): void;
  setUserEmailID(email: string): void;
  logout(): void;
  setEventListener(event: 'pushClicked', listener: (tap: PushTap) => void): void;
  removeEventListener(event: 'pushClicked'): void;
}

const isOn = () => Boolean(MOENGAGE_APP_ID) && hasNativeModule('MoEReactBridge');

const load = () => (require('react-native-moengage') as { default: MoEngage }).default;

export function start() {
  if (!isOn()) return;
  load().initialize(MOENGAGE_APP_ID);
  // Android registers the device by itself, but shows nothing until the user has allowed it.
  if (isIOS) load().registerForPush();
  else load().requestPushPermissionAndroid();
}

export function setUser(id: string, email: string) {
  if (!isOn()) return;
  load().identifyUser(id);
  load().setUserEmailID(email);
}

export function clearUser() {
  if (isOn()) load().logout();
}

let handler: ((tap: PushTap) => void) | null = null;

/** The service knows one handler: a new one takes the place of the former. Returns what removes this one and no other. */
export function onPushTap(next: (tap: PushTap) => void) {
  if (!isOn()) return () => {};
  handler = next;
  load().setEventListener('pushClicked', next);
  return () => {
    if (handler !== next) return;
    handler = null;
    load().removeEventListener('pushClicked');
  };
}
