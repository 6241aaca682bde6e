import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { showFailure } from '../Helpers/showToastMessage';

interface Options<Result, Input> {
  /** What follows a good answer. The change counts as under way until a promise that it returns has settled. */
  onSuccess?: (result: Result, input: Input) => unknown;
  /** Tidies up after a failure, once it was told. */
  onFailure?: (failure: unknown, input: Input) => void;
}

/**
 * A change that the user sets off. It runs once however often it is tapped, is never repeated by itself and never
 * rejects: a refusal shows the back office's own words in a toast, and a missing answer is told as just that.
 *
 *     const [placeBid, { isLoading }] = useAuctionMutation(placeAnOffer, { onSuccess: closeSheet });
 */
export function useAuctionMutation<Result, Input = void>(
  request: (input: Input) => Promise<Result>,
  { onSuccess, onFailure }: Options<Result, NoInfer<Input>> = {},
) {
  const [mutate, isLoading] = useOnce((input: Input) =>
    request(input)
      .then(result => onSuccess?.(result, input))
      .catch((failure: unknown) => {
        if (isLate(failure)) return;
        showFailure(failure, { isChange: true });
        onFailure?.(failure, input);
      }),
  );
  return [mutate, { isLoading }] as const;
}
