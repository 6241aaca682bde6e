export { endsSession } from './reactionTo';
export { useApiErrorHandler } from './useApiErrorHandler';
export { type MutationOptions, useApiMutation } from './useApiMutation';
export { useApiQuery } from './useApiQuery';
export { useLogout } from './useLogout';
