import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { exceptionHandler } from '#/core/reporting';

const TAG = 'recording';
let isAwake = false;

/**
 * Keeps the screen on while a recording sounds. When it goes dark the audio package stops the recording, and goes on aloud
 * once somebody unlocks the phone.
 */
export function stayAwake(isWanted: boolean) {
  if (isWanted === isAwake) return;
  isAwake = isWanted;
  const change = isWanted ? activateKeepAwakeAsync : deactivateKeepAwake;
  change(TAG).catch(exceptionHandler);
}
