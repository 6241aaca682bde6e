export { ACCOUNT_NAV_SCREENS, SCREENS, type ScreenKey } from './screens';
export { routeName } from './routeName';
export { useRoutes, type Routes } from './useRoutes';
