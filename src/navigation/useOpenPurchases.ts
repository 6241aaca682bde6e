import { useEffect, useEffectEvent } from 'react';
import { queryClient } from '#/core/queryClient';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { deselectBought } from '#/features/listings';
import { changeApplyProductMessage, succeeded, useOutcomeDialog } from '#/features/products/outcome';
import type { Boost } from '#/features/products/products';
import { showChange } from '#/features/products/showChange';
import { foundPurchases, type Made, purchaseKinds, VISIT, watchPurchases } from '#/features/purchases';
import { useCurrentSelectedAccount, useIsUserLoggedIn } from '#/features/session';

/**
 * Finds out what became of purchases that have got no answer, also of those that an earlier run of the app has left. It
 * tells of them wherever the user is by then, and loads anew what shows them.
 */
export function useOpenPurchases() {
  const dispatch = useAppDispatch();
  const { tellLateOutcome } = useOutcomeDialog();
  const isLoggedIn = useIsUserLoggedIn();
  const agency = useCurrentSelectedAccount().agent_user_id;

  const tell = useEffectEvent(({ kind, things, leftOut = 0, isEstimate }: Made) => {
    void queryClient.invalidateQueries();
    const listingIds = things.filter(thing => thing !== VISIT);
    // Still selected, they would be bought for again with the next product.
    dispatch(deselectBought(listingIds));
    dispatch(showChange(listingIds));
    const { success } = purchaseKinds[kind as keyof typeof purchaseKinds];
    tellLateOutcome(
      leftOut || isEstimate
        ? // Only these are bought for several at once.
          changeApplyProductMessage(kind as Boost, things.length, things.length + leftOut, isEstimate)
        : succeeded(translate(success)),
    );
  });
  useEffect(() => foundPurchases.subscribe(made => tell(made)), []);
  useEffect(() => (isLoggedIn ? watchPurchases() : undefined), [isLoggedIn, agency]);
}
