export { useForgetSession, useLogout } from './useLogout';
