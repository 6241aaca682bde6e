import { directed } from '@sellvane/platform/mirror/directed';

/** Pictures that belong to no single screen. */
export const IMAGES = {
  COIN_ICON: require('../../assets/images/coin.png'),
  DEALER_PAGEHOLDER: require('../../assets/images/dealer-placeholder.png'),
  NO_CAR: require('../../assets/images/no_car.png'),
  ERROR_BROKEN: require('../../assets/images/error_broken.png'),
  PLACEHOLDER_LEADS: require('../../assets/placeholder-leads.png'),
  PLACEHOLDER_CALLTRACKING: require('../../assets/placeholder-calltracking.png'),
  PLACEHOLDER_LISTING: require('../../assets/placeholder-listing.png'),
  EMPTY_CALLTRACKING_DATA: directed(
    require('../../assets/images/callTracking/no-calltracking-data.png'),
    require('../../assets/images/callTracking/no-calltracking-data-rtl.png'),
  ),
  CALLTRACKING_INACTIVE: require('../../assets/images/callTracking/calltracking-inactive.png'),
  COIN_SUMMARY_ICON: require('../../assets/images/Coin_Summary.png'),
};

/** Widths asked of the picture server, in its "imwidth" parameter. */
export const URL_IMAGE_WIDTH = { APP: '96', WEB: '148' } as const;
