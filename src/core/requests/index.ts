export { endsSession, useApiErrorHandler } from './useApiErrorHandler';
export { type MutationOptions, useApiMutation } from './useApiMutation';
export { ONE_VISIT, useApiQuery } from './useApiQuery';
