import { useEffect, useEffectEvent } from 'react';
import { queryClient } from '#/core/queryClient';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { deselectBought } from '#/features/listings';
import { changeApplyProductMessage, failed, succeeded, useOutcomeDialog } from '#/features/products/outcome';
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

  const tell = useEffectEvent(({ kind, chosen, things, leftOut = 0, isVague }: Made) => {
    void queryClient.invalidateQueries();
    const listingIds = things.filter(thing => thing !== VISIT);
    // Still selected, they would be bought for again with the next product.
    dispatch(deselectBought(listingIds));
    dispatch(showChange(listingIds));
    const { name, success } = purchaseKinds[kind as keyof typeof purchaseKinds];
    if (!things.length) {
      // Of several days some may have been booked.
      const { days = [] } = chosen as { days?: string[] };
      if (days.length < 2) tellLateOutcome(failed(`${translate(name)}\n${translate('not_bought')}`));
      return;
    }
    tellLateOutcome(
      leftOut || isVague
        ? // Only these are bought for several at once.
          changeApplyProductMessage(kind as Boost, things.length, things.length + leftOut, isVague)
        : succeeded(translate(success)),
    );
  });
  useEffect(() => foundPurchases.subscribe(made => tell(made)), []);
  useEffect(() => (isLoggedIn ? watchPurchases() : undefined), [isLoggedIn, agency]);
}
