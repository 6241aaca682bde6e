import { createChanges } from '@sellvane/platform/requests/changes';
import { getOpenChanges, saveOpenChanges, sessionMark } from '#/core/storage';
import { sessionOwner } from './session';

/** Sends a change that costs or binds, and finds out what became of it when its answer gets lost. */
export const { change, watch: watchChanges } = createChanges({
  readOwner: sessionOwner,
  readMark: sessionMark,
  store: { read: getOpenChanges, write: saveOpenChanges },
});
