import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { useQueryClient } from '@tanstack/react-query';
import { GET_AUCTION_AGREEMENT, SIGN_AUCTION_AGREEMENT } from '#/core/addresses';
import { answerWith, read, send, sendOrFind } from '#/core/client';
import { type MutationOptions, useApiMutation, useApiQuery } from '#/core/requests';
import { useAppDispatch } from '#/core/state/hooks';
import { sessionMark } from '#/core/storage';
import { fetchDealerDetails, fetchDealerInfo } from '#/features/session';
import { DOCUMENTS_KEY } from './documents';

export interface LatestAgreement {
  agreement_id: string;
  document_url: string;
}

async function getAuctionAgreementApi(signal: AbortSignal) {
  const answer = await read<LatestAgreement>(GET_AUCTION_AGREEMENT, signal);
  return answerWith(answer, 'agreement_id', 'document_url');
}

/** Every opening of a screen asks anew: nobody may sign an agreement that has been replaced. */
export const useGetAuctionAgreementQuery = () =>
  useApiQuery({
    queryKey: ['auction-agreement'],
    queryFn: ({ signal }) => getAuctionAgreementApi(signal),
    gcTime: 0,
    staleTime: Infinity,
  });

export interface SignAnswer {
  auction_profile_status?: string;
}

const signAuctionAgreementApi = (form: FormData) =>
  sendOrFind(
    async (): Promise<SignAnswer> => answerWith(await send<SignAnswer>(SIGN_AUCTION_AGREEMENT, form)),
    async () => {
      const { auction_profile } = (await fetchDealerInfo()).accounts;
      const { active_agreement_code: id, latest_auction_agreement_version, status } = auction_profile ?? {};
      return Boolean(id) && id === latest_auction_agreement_version && { auction_profile_status: status };
    },
  );

/** Signs the form that `prepare` makes of the input. */
export function useSignAuctionAgreementMutation<Input>(
  prepare: (input: Input) => Promise<FormData>,
  { onSuccess, ...options }: MutationOptions<SignAnswer, Input>,
) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  // The agreement is fetched first, which may take a minute. Nobody else may have signed in meanwhile.
  const sign = (input: Input) => unlessLate(() => prepare(input), sessionMark).then(signAuctionAgreementApi);
  return useApiMutation(sign, {
    ...options,
    onSuccess(answer, input) {
      // The signed agreement that is held, and the step that the account stands at, are now out of date.
      queryClient.removeQueries({ queryKey: DOCUMENTS_KEY });
      void dispatch(fetchDealerDetails());
      return onSuccess?.(answer, input);
    },
  });
}
