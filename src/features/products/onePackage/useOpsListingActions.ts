import { directed } from '@sellvane/platform/mirror/directed';
import { whenMade } from '@sellvane/platform/requests/sendOrFind';
import { getDateFormatted } from '#/core/format';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { type Listing, patchListings, reloadListings } from '#/features/listings';
import { fetchDealerDetails, useAgentType } from '#/features/session';
import type { OnConfirmed } from '../actions/useListingActions';
import { changeListings, reloadLeftOut } from '../changeListings';
import { OpsVasAction, type OpsVasPayload } from '../opsDialogState';
import { changeApplyProductMessage, succeeded } from '../outcome';
import { boostedWithOnePackage, EXPIRY, isSwitched, switched, tracesOf, unpaused } from '../patches';
import {
  AUTOMATIC,
  type AutomaticProduct,
  type Boost,
  BOOST_WORDS,
  getAValidVasProductBasedOnAgentType,
  type Product,
  PRODUCTS,
} from '../products';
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

/** The title of a switch's sheet, and the word in the keys of its other texts. */
function textsOfSwitch(product: AutomaticProduct, isOn: boolean) {
  const verb = isOn ? 'enable' : 'disable';
  return product === 'renew'
    ? ({ title: `${verb}_auto_renew`, word: isOn ? 'autorenew' : 'disable_autorenew' } as const)
    : ({
        title: `${verb}_${BOOST_WORDS[product]}_aa`,
        word: isOn ? 'auto_apply' : 'auto_apply_disable',
      } as const);
}

/** What dealers with one package buy and switch. Each opens the product sheet, which quotes the price and asks. */
export function useOpsListingActions() {
  const dispatch = useAppDispatch();
  const agentType = useAgentType();

  const slugOf = (product: AutomaticProduct) =>
    getAValidVasProductBasedOnAgentType(agentType, AUTOMATIC[product].slug);
  const openSheet = (payload: OpsVasPayload) => void dispatch(OpsVasAction(payload));

  /** Shows a change in the listings and in the credit figures. */
  const show = (legacyIds: number[], patch: Partial<Listing>, keepsHistory = false) => {
    dispatch(patchListings({ legacyIds, patch }));
    if (!keepsHistory) dispatch(refreshCreditConsumption(true));
    void dispatch(fetchDealerDetails());
  };

  const boost =
    (product: Boost) =>
    (
      onConfirmed: OnConfirmed,
      onCancel: () => void,
      listings: Listing[],
      onAutoVas?: (isOn: boolean) => void,
      keepsHistory?: boolean,
    ) =>
      openSheet({
        title: titleOf(product),
        product,
        productSlug: slugOf(product),
        listings,
        failureMessage: translate(`listing_${BOOST_WORDS[product]}_failed`),
        onCancel,
        onAutoVas,
        onConfirm: ({ isAutoVas }) => {
          const ids = listings.map(({ legacy_id }) => legacy_id);
          const purchase = dispatch(
            changeListings(listings, {
              name: product,
              send: () => requests[product](ids, isAutoVas),
              tracesIn: tracesOf[product],
              isAsChosen: isSwitched(product, isAutoVas),
              resultOf: changed => ({
                doneIds: changed.map(({ listing }) => listing.legacy_id),
                product_expiry: changed[0]?.record?.products_info?.[EXPIRY[product]] ?? undefined,
              }),
            }),
          );
          return whenMade(purchase, ({ doneIds, product_expiry }) => {
            onConfirmed(doneIds);
            const patch = boostedWithOnePackage(product, isAutoVas, product_expiry);
            show(doneIds, { ...patch, isSelected: false }, keepsHistory);
            dispatch(reloadLeftOut(listings, doneIds));
            return changeApplyProductMessage(product, doneIds.length, ids.length);
          });
        },
      });

  const toggle =
    (product: AutomaticProduct) => (onSwitched: () => void, listing: Listing, onCancel?: () => void) => {
      const isOn = !listing.products_info?.[AUTOMATIC[product].flag];
      const { title, word } = textsOfSwitch(product, isOn);
      openSheet({
        title: translate(title),
        product,
        productSlug: slugOf(product),
        listings: [listing],
        isAutoFlow: true,
        isDisableFlow: !isOn && product !== 'renew',
        failureMessage: translate(`listing_${word}_failed`),
        onCancel,
        onConfirm: () => {
          const change = dispatch(
            changeListings([listing], {
              name: `switch ${product} ${isOn ? 'on' : 'off'}`,
              send: () => (isOn ? OpsAutoEnableListing : OpsDisableAutoProduct)(listing, slugOf(product)),
              tracesIn: record => (isSwitched(product, isOn)(record) ? [isOn] : []),
              isAnybodys: true,
              resultOf: ([changed]) => changed?.record?.products_info?.[AUTOMATIC[product].next] ?? undefined,
            }),
          );
          return whenMade(change, nextTime => {
            onSwitched();
            show([listing.legacy_id], switched(product, isOn, nextTime));
            return succeeded(translate(`listing_${word}_success`));
          });
        },
      });
    };

  const opsUnpauseListing = (
    onPublished: () => void,
    onCancel: () => void,
    listing: Listing,
    keepsHistory?: boolean,
  ) =>
    openSheet({
      title: translate('activate_listing'),
      product: 'renew',
      productSlug: slugOf('renew'),
      listings: [listing],
      failureMessage: translate('oops'),
      onCancel,
      onConfirm: ({ isAutoVas }) => {
        const change = dispatch(
          changeListings([listing], {
            name: 'unpause',
            send: () => OpsActivateListing(listing.legacy_id, isAutoVas),
            tracesIn: tracesOf.unpause,
            isAsChosen: isSwitched('renew', isAutoVas),
            resultOf: ([changed]) => changed?.record?.products_info,
          }),
        );
        return whenMade(change, products_info => {
          onPublished();
          show(
            [listing.legacy_id],
            { ...unpaused, refreshed_at: getDateFormatted(), products_info },
            keepsHistory,
          );
          void dispatch(reloadListings([listing.id]));
          return succeeded(translate('activate_listing_success_msg'));
        });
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
