import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const reasons = new Set<string>();

/**
 * Keeps the screen on for as long as there is a reason. A phone that locks itself stops a recording, and goes on aloud once
 * somebody unlocks it; an iPhone also cuts an upload off.
 */
export function stayAwake(reason: string, isWanted: boolean) {
  if (reasons.has(reason) === isWanted) return;
  if (isWanted) reasons.add(reason);
  else reasons.delete(reason);
  const change = isWanted ? activateKeepAwakeAsync : deactivateKeepAwake;
  // Without it the screen goes dark as usual.
  change(reason).catch(() => {});
}
