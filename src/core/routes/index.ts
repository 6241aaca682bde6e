export {
  type AuctionScreenKey,
  type ParamsOf,
  routeName,
  type ScreenKey,
  screenOfLink,
  SCREENS,
  type TabKey,
  titleOf,
  useParams,
} from './screens';
export { useHeader } from './useHeader';
export { type Destination, useRoutes } from './useRoutes';
