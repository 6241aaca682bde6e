import { onceMade } from '@sellvane/platform/requests/changes';
import { getDateFormatted } from '#/core/format';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { type Listing, patchListings, updateListing } from '#/features/listings';
import {
  activating,
  type Boosted,
  boostings,
  changeListings,
  deleting,
  type ListingChange,
  pausing,
  type Purchase,
  showChange,
  switchings,
} from './listingChanges';
import { changeApplyProductMessage, type OpsOutcome, succeeded } from './outcome';
import { boosted, boostedWithOnePackage, paused, switched, unpaused } from './patches';
import type { AutomaticProduct, Boost } from './products';

/** Is called with the legacy ids of the listings for which an action was done, before the store shows it. */
export type OnConfirmed = (doneIds: number[]) => void;

/**
 * What is done to listings, once the dealer has confirmed it: sent once, shown everywhere, and resolved with what to tell.
 * The two kinds of package differ in how they ask, and in the requests that they hand over.
 */
export function useListingChanges() {
  const dispatch = useAppDispatch();

  /** An action on one listing. */
  const act = <Chosen, Result>(
    kind: ListingChange<Chosen, Result>,
    listing: Listing,
    chosen: Chosen,
    send: () => Promise<Result>,
    show: (result: Result, chosen: Chosen) => void,
  ): Promise<OpsOutcome> =>
    onceMade(dispatch(changeListings(kind, [listing], chosen, send)), made => {
      show(made.result, made.chosen);
      return succeeded(translate(made.isEarlier ? 'first_try_holds' : kind.success(made.chosen)));
    });

  return {
    boost(
      product: Boost,
      listings: Listing[],
      purchase: Purchase,
      send: () => Promise<Boosted>,
      onConfirmed: OnConfirmed,
    ): Promise<OpsOutcome> {
      const change = dispatch(changeListings(boostings[product], listings, purchase, send));
      return onceMade(
        change,
        ({ result: { doneIds, product_expiry }, chosen: { isAutomatic }, isEarlier }) => {
          onConfirmed(doneIds);
          const patch =
            isAutomatic === undefined
              ? boosted(product)
              : { ...boostedWithOnePackage(product, isAutomatic, product_expiry), isSelected: false };
          dispatch(patchListings({ legacyIds: doneIds, patch }));
          // What was left out may have been changed by a colleague, or deleted.
          const leftOut = listings.filter(({ legacy_id }) => !doneIds.includes(legacy_id));
          dispatch(showChange(leftOut.map(({ id }) => id)));
          return isEarlier && leftOut.length === 0
            ? succeeded(translate('first_try_holds'))
            : changeApplyProductMessage(product, listings.length - leftOut.length, listings.length);
        },
      );
    },

    /** A listing that is published again gets new dates, which only the back end knows. */
    activate: (
      listing: Listing,
      purchase: Purchase,
      send: () => Promise<Listing['products_info']>,
      onPublished: OnConfirmed,
    ) =>
      act(activating, listing, purchase, send, products_info => {
        onPublished([listing.legacy_id]);
        const patch = { ...unpaused, refreshed_at: getDateFormatted(), products_info };
        dispatch(patchListings({ legacyIds: [listing.legacy_id], patch }));
        dispatch(showChange([listing.id]));
      }),

    pause: (listing: Listing, send: () => Promise<unknown>, onPaused: OnConfirmed) =>
      act(
        pausing,
        listing,
        undefined,
        async () => void (await send()),
        () => {
          onPaused([listing.legacy_id]);
          dispatch(patchListings({ legacyIds: [listing.legacy_id], patch: paused }));
          dispatch(showChange([listing.id]));
        },
      ),

    remove: (listing: Listing, send: () => Promise<unknown>, onDeleted: OnConfirmed) =>
      act(
        deleting,
        listing,
        undefined,
        async () => void (await send()),
        () => {
          onDeleted([listing.legacy_id]);
          dispatch(updateListing({ operation: 'deleted', listing }));
          dispatch(showChange());
        },
      ),

    /** Lets a product apply itself again, or no more. */
    switchAutomatic: (
      product: AutomaticProduct,
      listing: Listing,
      isOn: boolean,
      send: () => Promise<string | undefined>,
      onSwitched: () => void,
    ) =>
      act(switchings[product], listing, { isOn }, send, (nextTime, chosen) => {
        onSwitched();
        dispatch(
          patchListings({ legacyIds: [listing.legacy_id], patch: switched(product, chosen.isOn, nextTime) }),
        );
        dispatch(showChange());
      }),
  };
}
