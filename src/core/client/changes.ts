import { createChanges } from '@sellvane/platform/requests/changes';
import { OPEN_CHANGES_KEY, sessionMark, setKeyWithException, storage } from '#/core/storage';
import { sessionOwner } from './session';

/** Sends a change that costs or binds, and finds out what became of it when its answer gets lost. */
export const { change, watch: watchChanges } = createChanges({
  readOwner: sessionOwner,
  readMark: sessionMark,
  store: {
    read: async () => storage.getString(OPEN_CHANGES_KEY),
    write: async text => setKeyWithException(OPEN_CHANGES_KEY, text),
  },
});
