export {
  type ParamsOf,
  routeName,
  type ScreenKey,
  screenOfLink,
  SCREENS,
  titleOf,
  useParams,
} from './screens';
export { type Destination, useRoutes } from './useRoutes';
