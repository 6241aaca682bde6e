import type { ChangeKind, Made } from '@sellvane/platform/requests/changes';
import { useOpenAuctionChanges } from 'auction-app-module';
import { useEffect, useEffectEvent } from 'react';
import { watchChanges } from '#/core/client';
import { queryClient } from '#/core/queryClient';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { type ListingChange, showChange } from '#/features/products/listingChanges';
import { useOutcomeDialog } from '#/features/products/outcome';
import { useCurrentSelectedAccount, useIsUserLoggedIn } from '#/features/session';

const readKinds = () => import('./changeKinds').then(({ changeKinds }) => changeKinds);

/**
 * Finds out what became of changes that have got no answer, also of those that an earlier run of the app has left. It tells
 * of them wherever the user is by then, and loads anew what shows them.
 */
export function useOpenChanges() {
  useOpenAuctionChanges();
  const dispatch = useAppDispatch();
  const { tellLateSuccess } = useOutcomeDialog();
  const isLoggedIn = useIsUserLoggedIn();
  const agency = useCurrentSelectedAccount().agent_user_id;

  const tell = useEffectEvent((made: Made, kind: ChangeKind) => {
    void queryClient.invalidateQueries();
    const { success } = kind as Partial<ListingChange>;
    dispatch(showChange(success ? made.things : []));
    tellLateSuccess(translate(success ? success(made.chosen) : 'late_success'));
  });
  useEffect(
    () => (isLoggedIn ? watchChanges(readKinds, (made, kind) => tell(made, kind)) : undefined),
    [isLoggedIn, agency],
  );
}
