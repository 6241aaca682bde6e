import { createSendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { sessionMark } from '#/core/storage';

/** Sends a change that costs or binds, and finds out what became of it when its answer gets lost. */
export const sendOrFind = createSendOrFind(sessionMark);
