import { useRoute } from '@react-navigation/native';
import type * as routes from '../Constants/RouteNames';
import type { GalleryImage } from '../Helpers/pictures';
import type { Auction } from '../Records/Auction';
import type { BuyingPreference } from '../Records/BuyingPreference';
import type { FilterField, FilterOption, Filters, MakeSelection } from '../Records/FilterField';
import type { Inventory } from '../Records/Inventory';
import type { UploadFile } from '../Uploads/UploadFile';

/** A push hands its payload over as it came: read such an id with `wholeNumber`. */
type OutsideId = number | string;

interface Pictures {
  images: GalleryImage[];
  index: number;
  /** With it, the bid bar of this auction stands under the pictures. */
  auction: Auction;
  fromNegotiationTab: boolean;
}

interface FromAlert {
  comingFromNotification: boolean;
  notificationId: OutsideId;
}

/** What the list of makes answers to its opener. */
export interface MakesAnswer {
  selectionKey: string | undefined;
  data: MakeSelection[];
  isMakeAllSelected: boolean;
}

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What the screens are opened with. Any parameter may be missing. */
interface RouteParams {
  // Home, alerts and negotiations
  [routes.AUCTION_SCREEN]: {
    tabIndex: number;
    /** What the filter screen hands over. The lists do not narrow by it. */
    filters: Filters;
    title: string;
    initialIndex: number;
    fromReset: boolean;
  };
  [routes.NEGOTIATIONS_DETATL_SCREEN]: { negotiationId: OutsideId; data: { id?: OutsideId } };

  // One auction
  [routes.OFFER_DETAIL]: FromAlert & {
    /** Goes before `auctionId`. */
    item: { id?: OutsideId };
    auctionId: OutsideId;
    /** What the opener knows of the car, shown until the live record is there. */
    inventory: { inventory?: Inventory; isPreferred?: boolean };
    imageUrl: string;
    allOffers: boolean;
    notificationDetail: boolean;
    fromNegotiationTab: boolean;
    noAuction: boolean;
  };
  [routes.GALLERY]: Pictures;
  [routes.IMAGE_LIST]: Pictures;

  // Filters and preferences
  [routes.MAIN_FILTERS_SCREEN]: MakesAnswer & { filters: Filters; title: string };
  [routes.UPDATE_PREFERENCES]: MakesAnswer & { preference: BuyingPreference; totalLength: number };
  [routes.INPUT_SELECTION_LIST]: {
    data: FilterOption[];
    title: string;
    route: string;
    /** The name under which the picked option is handed back. */
    selectionKey: string;
    /** The field that asks and its form, for the field's event. */
    props: { item: FilterField; values: Filters };
  };
  [routes.MULTI_SELECTION_LIST]: {
    dataSource: string[];
    selectedValue: MakeSelection[];
    selectAllMakes: boolean;
    selectionKey: string;
    route: string;
  };

  // Bookings and profile
  [routes.WEBVIEW]: { url: string; title: string };
  [routes.BOOK_CAR]: { auctionWonOfferId: OutsideId; locationCoOrdinates: { coordinate?: Coordinate } };
  [routes.BOOKING_DETAILS_PAGE]: { bookingId: OutsideId };
  [routes.PIN_LOCATION_SCREEN]: { selectedValues: Coordinate[]; route: string };
  [routes.PROFILE_DETAIL_SCREEN]: FromAlert & { userImage: UploadFile[] };
}

/** A route that is not listed takes anything. */
export type ParamsOf<Name extends string> = Name extends keyof RouteParams
  ? Partial<RouteParams[Name]>
  : object;

/** What the current screen was opened with, and the host's logout routine: `useParams<typeof OFFER_DETAIL>()`. */
export const useParams = <Name extends string>() =>
  (useRoute().params ?? {}) as ParamsOf<Name> & { logout?: () => void };
