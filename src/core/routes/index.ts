export { ACCOUNT_NAV_SCREENS, SCREENS, type ScreenKey } from './screens';
export {
  type CaptureScreen,
  type CotdBookingParams,
  type ParamsOf,
  type SetupStep,
  useParams,
  type VerifyScreen,
} from './params';
export { routeName } from './routeName';
export { type Destination, type Routes, useRoutes } from './useRoutes';
