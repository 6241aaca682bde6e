import { isWeb } from '@sellvane/platform/device';
import {
  BACK_URL_1_VERIFY_MOTORS,
  BACK_URL_2_EDIT,
  BACK_URL_3_POSTRIX_PAA,
  CLOSING_URL_1_EDIT_COMPLETE,
  PAA_EDIT_URL,
} from '#/core/addresses';
import { EVENTS } from '#/core/analytics';
import { openSiteForm } from '#/core/links';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { type Destination, useRoutes } from '#/core/routes';
import { cancelButton, confirmButton, useActionDialog } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { DefaultListingScreenParams } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { type PageType, useListingActionsTracker } from '#/features/products/useListingActionsTracker';
import { prepareAdFlow } from '#/features/webFlow/prepareAdFlow';

/** Opens the site's form of an ad; after a warning, where a change would cancel booked car-of-the-day days. */
export function useEditListing(listing: Listing, page: PageType) {
  const dispatch = useAppDispatch();
  const dialog = useActionDialog();
  const { open } = useRoutes();
  const { trackEditListing } = useListingActionsTracker(page);
  const { id, object_id, edit_url } = listing;
  const isDetailPage = page === EVENTS.PAGE_TYPE_LISTINGS_DETAIL;

  const afterSuccess = (): Destination[] => {
    const { searchText: _, ...filters } = DefaultListingScreenParams();
    if (!isDetailPage) return [{ screen: 'ListingsScreen', params: { ...filters, listingsUpdated: true } }];
    return [
      { screen: 'ListingsScreen', params: filters },
      { screen: 'ListingDetails', params: { listing_uuid: id, detailsUpdated: true } },
    ];
  };

  const openForm = async () => {
    if (isWeb) return openSiteForm(edit_url ?? '', ExceptionContexts.PAA_EDIT_URL_EXCEPTION);
    if (!object_id) throw new Error(`The listing ${id} has no object id`);
    dispatch(
      prepareAdFlow({
        webviewUrl: await PAA_EDIT_URL(object_id),
        lastBackUrl: [BACK_URL_1_VERIFY_MOTORS, BACK_URL_2_EDIT, BACK_URL_3_POSTRIX_PAA],
        closingCondition: [CLOSING_URL_1_EDIT_COMPLETE],
        successScreen: afterSuccess(),
        isDetailPage,
      }),
    );
    open('Webview');
  };

  const editListing = () => {
    trackEditListing(id);
    openForm().catch(reportAs(ExceptionContexts.PAA_EDIT_URL_EXCEPTION));
  };

  const editCotdBookingWarning = () =>
    dialog.show(
      translate('edit_listing'),
      translate('edit_cotd_booking'),
      [
        cancelButton(dialog.close, 'dialog-edit-cotd-booking-cancel-btn'),
        confirmButton(dialog.closeThen(editListing), 'dialog-edit-cotd-booking-confirm-btn'),
      ],
      'flex-start',
    );

  return listing.is_cotd_active || listing.is_cotd_booked ? editCotdBookingWarning : editListing;
}
