import { entriesWith } from '@sellvane/platform/requests/received';
import { CREATE_AUCTION_PROFILE, GET_AUCTION_PACKAGES, UPDATE_AUCTION_PROFILE } from '#/core/addresses';
import { answerWith, listOf, read, send, sendOrFind } from '#/core/client';
import { type MutationOptions, useApiMutation, useApiQuery } from '#/core/requests';
import { fetchDealerInfo } from '#/features/session';

/** A security deposit and what it lets a bidder buy. Amounts are in AED. */
export interface DepositPackage {
  product_id: number | string;
  product_title: string;
  price: number | string;
  bidding_ceiling: number | string;
  /** The total value of the cars that may be held at one time. */
  exposure_limit: number | string;
}

async function getAuctionPackagesApi(signal: AbortSignal): Promise<DepositPackage[]> {
  const deposits = listOf(await read<DepositPackage[]>(GET_AUCTION_PACKAGES, signal));
  // Nobody is asked to pay for a deposit whose figures are unknown.
  return entriesWith(deposits, 'product_id', 'price', 'bidding_ceiling', 'exposure_limit').map(deposit => ({
    ...deposit,
    product_title: deposit.product_title ?? '',
  }));
}

export const useGetAuctionPackagesQuery = () =>
  useApiQuery({
    queryKey: ['auction-packages'],
    queryFn: ({ signal }) => getAuctionPackagesApi(signal),
    staleTime: Infinity,
  });

/** A dealer has one auction profile at most. */
const createAuctionProfileApi = () =>
  sendOrFind(
    async () => answerWith(await send(CREATE_AUCTION_PROFILE)),
    async () => (await fetchDealerInfo()).accounts.auction_profile?.id !== undefined,
  );

export const useCreateAuctionProfileMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(createAuctionProfileApi, options);

interface Recorded {
  data: { success?: boolean };
}

/** Notes the chosen deposit on the auction profile. */
export async function updateAuctionProfile(profileId: number, productId: DepositPackage['product_id']) {
  const path = `${UPDATE_AUCTION_PROFILE}${encodeURIComponent(profileId)}/`;
  const answer = await send<Recorded>(path, { deposit_package: productId }, 'PUT');
  return answerWith(answer, 'data');
}
