export { useApiErrorHandler } from './useApiErrorHandler';
export { useApiMutation } from './useApiMutation';
export { useApiQuery } from './useApiQuery';
export { useLogout } from './useLogout';
export { useMildErrorHandler } from './useMildErrorHandler';
