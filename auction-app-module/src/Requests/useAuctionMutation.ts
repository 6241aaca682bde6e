import { NavigationContext } from '@react-navigation/native';
import { isLate, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { use } from 'react';
import { closeToast, showFailure } from '../Helpers/showToastMessage';
import { getCurrentSession } from '../Session/currentSession';

/** Names the car that a change is about, once its screen has been left. */
export type About = () => string | undefined;

interface Options<Result, Input> {
  /** What follows a good answer. The change counts as under way until a promise that it returns has settled. */
  onSuccess?: (result: Result, input: Input) => unknown;
  /** Tidies up after a failure, once it was told. */
  onFailure?: (failure: unknown, input: Input) => void;
  /** The car that the change is about. */
  nameOf?: (input: Input) => string | undefined;
}

/**
 * A change that the user sets off. It runs once however often it is tapped, is never repeated by itself and never
 * rejects: a refusal shows the back office's own words in a toast, and a missing answer is told as just that.
 *
 * Its outcome may come when the bidder already looks at another car, and then says which one it concerns. Whoever has
 * signed on meanwhile hears nothing of it.
 *
 *     const [placeBid, { isLoading }] = useAuctionMutation(placeAnOffer, { onSuccess: closeSheet });
 */
export function useAuctionMutation<Result, Input = void>(
  request: (input: Input, about: About) => Promise<Result>,
  { onSuccess, onFailure, nameOf }: Options<Result, NoInfer<Input>> = {},
) {
  const navigation = use(NavigationContext);
  const [mutate, isLoading] = useOnce((input: Input) => {
    closeToast();
    const about = () => (navigation?.isFocused() === false ? nameOf?.(input) : undefined);
    return unlessLate(() => request(input, about), getCurrentSession)
      .then(result => onSuccess?.(result, input))
      .catch((failure: unknown) => {
        if (isLate(failure)) return;
        showFailure(failure, { isChange: true, about: about() });
        onFailure?.(failure, input);
      });
  });
  return [mutate, { isLoading }] as const;
}
