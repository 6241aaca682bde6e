import { useEffect, useEffectEvent } from 'react';
import { queryClient } from '#/core/queryClient';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { deselectBought } from '#/features/listings';
import { useOutcomeDialog } from '#/features/products/outcome';
import { showChange } from '#/features/products/showChange';
import { foundPurchases, type Made, purchaseKinds, VISIT, watchPurchases } from '#/features/purchases';
import { useCurrentSelectedAccount, useIsUserLoggedIn } from '#/features/session';

/**
 * Finds out what became of purchases that have got no answer, also of those that an earlier run of the app has left. It
 * tells of them wherever the user is by then, and loads anew what shows them.
 */
export function useOpenPurchases() {
  const dispatch = useAppDispatch();
  const { tellLateSuccess } = useOutcomeDialog();
  const isLoggedIn = useIsUserLoggedIn();
  const agency = useCurrentSelectedAccount().agent_user_id;

  const tell = useEffectEvent(({ kind, things }: Made) => {
    void queryClient.invalidateQueries();
    const listingIds = things.filter(thing => thing !== VISIT);
    // Still selected, they would be bought for again with the next product.
    dispatch(deselectBought(listingIds));
    dispatch(showChange(listingIds));
    tellLateSuccess(translate(purchaseKinds[kind as keyof typeof purchaseKinds].success));
  });
  useEffect(() => foundPurchases.subscribe(made => tell(made)), []);
  useEffect(() => (isLoggedIn ? watchPurchases() : undefined), [isLoggedIn, agency]);
}
