import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createListeners } from './createListeners';
import { isDrawnByBrowser } from './device';

let isOn = false;
const listeners = createListeners();

function take(isRunning: boolean) {
  isOn = isRunning;
  listeners.notify();
}

// Browsers keep it to themselves.
if (!isDrawnByBrowser) {
  AccessibilityInfo.isScreenReaderEnabled().then(take, () => {});
  AccessibilityInfo.addEventListener('screenReaderChanged', take);
}

const read = () => isOn;

/** Whether the phone reads the screen aloud. Only for what would cost everybody else too much. */
export const useScreenReader = () => useSyncExternalStore(listeners.subscribe, read, read);
