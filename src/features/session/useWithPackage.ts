import { useApiErrorHandler } from '#/core/session';
import { useAppStore } from '#/core/state/hooks';
import { fetchDealerDetails } from './fetchDealerDetails';

/**
 * Runs what costs something once the account's package is known: with one package, a price is quoted first. Right after
 * a change of agency the package is still on its way, or could not be had.
 *
 *     withPackage(isOnePackage => (isOnePackage ? quote(listing) : confirm(listing)));
 */
export function useWithPackage() {
  const { dispatch, getState } = useAppStore();
  const { handleError } = useApiErrorHandler({ keepsScreen: true });

  return async (run: (isOnePackage: boolean) => void) => {
    if (!getState().authState.userInfo) {
      const details = await dispatch(fetchDealerDetails());
      if (fetchDealerDetails.rejected.match(details)) return handleError(details.error);
    }
    run(Boolean(getState().authState.packageInfo.migrated_to_onepackage));
  };
}
