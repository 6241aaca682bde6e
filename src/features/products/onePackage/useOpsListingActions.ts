import { directed } from '@sellvane/platform/mirror/directed';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { useAgentType } from '#/features/session';
import { OpsVasAction, type OpsVasPayload } from '../opsDialogState';
import {
  AUTOMATIC,
  type AutomaticProduct,
  type Boost,
  BOOST_WORDS,
  getAValidVasProductBasedOnAgentType,
  type Product,
  PRODUCTS,
  wordOfSwitch,
} from '../products';
import { type OnConfirmed, useListingChanges } from '../useListingChanges';
import {
  OpsActivateListing,
  OpsAutoEnableListing,
  OpsDisableAutoProduct,
  OpsfeatureListings,
  OpspremiumListings,
  OpsRefreshListings,
} from './onePackageApi';
import type { OpsCreditsData } from './quoteApi';

const requests = { premium: OpspremiumListings, featured: OpsfeatureListings, refresh: OpsRefreshListings };

/** What is done to the listings. The Arabic word for "apply" is also the one for "app". */
const arabicTitles = {
  cotd: 'mark_as_cotd',
  premium: 'mark_as_premium',
  featured: 'mark_as_featured',
  refresh: 'refresh',
} as const;

const titleOf = (product: Product) =>
  directed(`${translate('apply')} ${translate(PRODUCTS[product].label)}`, translate(arabicTitles[product]));

function titleOfSwitch(product: AutomaticProduct, isOn: boolean) {
  const verb = isOn ? 'enable' : 'disable';
  return translate(product === 'renew' ? `${verb}_auto_renew` : `${verb}_${BOOST_WORDS[product]}_aa`);
}

/** What dealers with one package buy and switch. Each opens the product sheet, which quotes the price and asks. */
export function useOpsListingActions() {
  const dispatch = useAppDispatch();
  const agentType = useAgentType();
  const changes = useListingChanges();

  const slugOf = (product: AutomaticProduct) =>
    getAValidVasProductBasedOnAgentType(agentType, AUTOMATIC[product].slug);
  const openSheet = (payload: OpsVasPayload) => void dispatch(OpsVasAction(payload));

  const boost =
    (product: Boost) =>
    (
      onConfirmed: OnConfirmed,
      onCancel: () => void,
      listings: Listing[],
      onAutoVas?: (isOn: boolean) => void,
    ) =>
      openSheet({
        title: titleOf(product),
        product,
        productSlug: slugOf(product),
        listings,
        failureMessage: translate(`listing_${BOOST_WORDS[product]}_failed`),
        onCancel,
        onAutoVas,
        onConfirm: ({ isAutoVas: isAutomatic }) => {
          const ids = listings.map(({ legacy_id }) => legacy_id);
          const send = () => requests[product](ids, isAutomatic);
          return changes.boost(product, listings, { isAutomatic }, send, onConfirmed);
        },
      });

  const toggle =
    (product: AutomaticProduct) => (onSwitched: () => void, listing: Listing, onCancel?: () => void) => {
      const isOn = !listing.products_info?.[AUTOMATIC[product].flag];
      openSheet({
        title: titleOfSwitch(product, isOn),
        product,
        productSlug: slugOf(product),
        listings: [listing],
        isAutoFlow: true,
        isDisableFlow: !isOn,
        failureMessage: translate(`listing_${wordOfSwitch(product, isOn)}_failed`),
        onCancel,
        onConfirm: () => {
          const send = () => (isOn ? OpsAutoEnableListing : OpsDisableAutoProduct)(listing, slugOf(product));
          return changes.switchAutomatic(product, listing, isOn, send, onSwitched);
        },
      });
    };

  const opsUnpauseListing = (onPublished: () => void, onCancel: () => void, listing: Listing) =>
    openSheet({
      title: translate('activate_listing'),
      product: 'renew',
      productSlug: slugOf('renew'),
      listings: [listing],
      failureMessage: translate('oops'),
      onCancel,
      onConfirm: ({ isAutoVas: isAutomatic }) => {
        const send = () => OpsActivateListing(listing.legacy_id, isAutomatic);
        return changes.activate(listing, { isAutomatic }, send, onPublished);
      },
    });

  /** Only quotes the price of a day: the booking follows. */
  const opsCotdPopup = (book: (quote: OpsCreditsData) => void, listing: Listing) =>
    openSheet({
      title: titleOf('cotd'),
      product: 'cotd',
      productSlug: OP_VAS_HISTORY_PRODUCTS.COTD,
      listings: [listing],
      failureMessage: translate('oops'),
      onConfirm: async ({ creditsData }) => book(creditsData),
    });

  return {
    opsPremiumListing: boost('premium'),
    opsFeatureListing: boost('featured'),
    opsRefreshListing: boost('refresh'),
    opsAutoPremiumListing: toggle('premium'),
    opsAutoFeatureListing: toggle('featured'),
    opsAutoRefreshListing: toggle('refresh'),
    opsAutoRenewalListing: toggle('renew'),
    opsUnpauseListing,
    opsCotdPopup,
  };
}
