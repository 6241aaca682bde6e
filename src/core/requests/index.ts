export { textOfNoAnswer } from './textOfNoAnswer';
export { endsSession, useApiErrorHandler } from './useApiErrorHandler';
export { type MutationOptions, useApiMutation } from './useApiMutation';
export { type ApiQueryOptions, ONE_VISIT, useApiQuery } from './useApiQuery';
export { useFailedRead } from './useFailedRead';
