import { useIsLargeLayout } from '#/core/palette';
import { useRoutes } from '#/core/routes';
import { DETAIL_MODAL_STATE, updateDetailsModalState } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import { checkPermission } from '#/core/utilities';
import type { Listing } from '#/features/listings';
import { isCotdBookingReady, useOpsListingActions } from '#/features/listings/pending';
import { PermissionCodename, useAllPermissions, useIsOnePackageUser } from '#/features/session';

/** Books car-of-the-day days; one-package accounts see first what it costs. Undefined for those who may not. */
export function useRedirectToBooking(listing: Listing) {
  const canApply = checkPermission(useAllPermissions(), PermissionCodename.APPLY_VAS);
  const isOnePackageUser = useIsOnePackageUser();
  const { opsCotdPopup } = useOpsListingActions();
  const isLarge = useIsLargeLayout();
  const dispatch = useAppDispatch();
  const { open } = useRoutes();

  const { id: listing_id, make: car_make, model: car_model } = listing;
  const common = { listing_id, source: 'DPV' };
  const openInModal = (details: object = {}) =>
    dispatch(
      updateDetailsModalState({
        showModal: true,
        position: 'center',
        childComponent: DETAIL_MODAL_STATE.COTD,
        childrenProps: { ...common, ...details },
        containerProps: { maxH: '95vh' },
      }),
    );
  const openScreen = (details: object = {}) =>
    open('CotdBooking', { ...common, car_make, car_model, ...details });

  if (!canApply || !isCotdBookingReady) return undefined;
  if (!isOnePackageUser) return () => void (isLarge ? openInModal() : openScreen());
  if (!opsCotdPopup) return undefined;
  return () => {
    if (isLarge) opsCotdPopup((quote, successCb) => openInModal({ ...quote, successCb }), [listing], true);
    else {
      opsCotdPopup(
        ({ requiredCredits, totalCredits }) => openScreen({ requiredCredits, totalCredits }),
        [listing],
      );
    }
  };
}
