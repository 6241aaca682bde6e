export { SCREENS, type ScreenKey } from './screens';
export {
  type CaptureScreen,
  type CotdBookingParams,
  type ParamsOf,
  type SetupStep,
  useParams,
  type VerifyScreen,
} from './params';
export { routeName } from './routeName';
export { type Destination, useRoutes } from './useRoutes';
