import { ConfigManager } from '../Config/ConfigManager';
import { connect } from './connection';
import { settleSignIn } from './signInOnDemand';

/**
 * Hands over the whole value of a path, now and after every change below it; null when the path holds nothing.
 * Returns the function that ends it.
 */
export function listen<Value>(
  path: string,
  callback: (value: Value | null) => void,
  onFailure: (failure: unknown) => void = ConfigManager.report,
): () => void {
  let isOver = false;
  let detach: (() => void) | undefined;
  settleSignIn()
    .then(connect)
    .then(({ database, onValue, ref }) => {
      if (isOver) return;
      detach = onValue(ref(database, path), snapshot => callback(snapshot.val() as Value | null), onFailure);
    })
    .catch(onFailure);
  return () => {
    isOver = true;
    detach?.();
  };
}
