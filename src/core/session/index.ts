export { useApiErrorHandler } from './useApiErrorHandler';
export { useApiMutation } from './useApiMutation';
export { useLogout } from './useLogout';
