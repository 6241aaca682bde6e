import { useApiErrorHandler } from '#/core/requests';
import { useAppStore } from '#/core/state/hooks';
import { fetchDealerDetails } from './fetchDealerDetails';
import { auctionProfileOf } from './hooks';

interface Details {
  /** With one package, a price is quoted before anything is bought. */
  isOnePackage: boolean;
  /** Nothing for a dealer without an auction account. */
  auctionStatus: string | undefined;
}

/**
 * Runs what costs something, or opens an account, once the dealer's details are known. Right after a change of agency
 * they are still on their way, or could not be had: then they are asked for again.
 *
 *     withDetails(({ isOnePackage }) => (isOnePackage ? quote(listing) : confirm(listing)));
 */
export function useWithDetails() {
  const { dispatch, getState } = useAppStore();
  const { handleError } = useApiErrorHandler({ keepsScreen: true });

  return async (run: (details: Details) => void) => {
    if (!getState().authState.userInfo) {
      const answer = await dispatch(fetchDealerDetails());
      if (fetchDealerDetails.rejected.match(answer)) return handleError(answer.error);
    }
    const { packageInfo, userInfo } = getState().authState;
    run({
      isOnePackage: Boolean(packageInfo.migrated_to_onepackage),
      auctionStatus: auctionProfileOf(userInfo?.info.accounts)?.status,
    });
  };
}
