export { useApiErrorHandler } from './useApiErrorHandler';
export { useLogout } from './useLogout';
