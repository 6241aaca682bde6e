import { kindOf } from '@sellvane/platform/requests/RequestError';
import { useFailedRead } from '#/core/requests';

/**
 * For what the calculator misses. The place where it is missing tells of it, and nobody is signed out who only lacks the
 * right to calculate. An account that sleeps makes way as everywhere.
 */
export const useFailedStep = (failure: unknown, loadAgain: () => void) =>
  useFailedRead(failure, loadAgain, { isQuiet: kindOf(failure) !== 'hibernated' });
