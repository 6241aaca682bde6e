export { endsSession, useApiErrorHandler } from './useApiErrorHandler';
export { type MutationOptions, useApiMutation } from './useApiMutation';
export { useApiQuery } from './useApiQuery';
