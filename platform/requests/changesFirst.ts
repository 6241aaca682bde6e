import { withTimeLimit } from './timeLimit';

/** A change that is never answered keeps nobody out for longer. */
const PATIENCE = 20_000;

/**
 * For what somebody edits, and may open again before it is saved. Until then the back end answers with what is being
 * replaced, and the next save would bring that back. So reads wait for the changes under way, whatever becomes of them.
 *
 *     const preferences = changesFirst();
 */
export function changesFirst() {
  let changes: Promise<unknown> = Promise.resolve();
  return {
    read: <Answer>(ask: () => Promise<Answer>) => changes.then(ask),
    change<Result>(make: () => Promise<Result>) {
      const change = make();
      const ended = withTimeLimit(change, PATIENCE, Error).catch(() => {});
      changes = Promise.all([changes, ended]).then(() => {});
      return change;
    },
  };
}
