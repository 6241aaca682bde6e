import { useState } from 'react';
import { ONE_VISIT, useApiQuery } from '#/core/requests';
import type { ParamsOf } from '#/core/routes';
import { CreditSlug } from '#/core/vocabulary';
import { balanceOf } from '#/features/credits/figures';
import { useCredits } from '#/features/products/availability';
import { fetchBookingSlots } from '#/features/products/cotd/cotdApi';
import { useOutOfCreditsPopup } from '#/features/products/OutOfCreditsPopup';
import { useIsOnePackageUser, usePackageInfo } from '#/features/session';
import { prepareSlotsToDisplay } from './days';

/** The week's days, and those that the dealer has chosen: never more than the credits pay for. */
export function useDayChoice({ listing_id, requiredCredits = 0, totalCredits = 0 }: ParamsOf<'CotdBooking'>) {
  const isOnePackageUser = Boolean(useIsOnePackageUser());
  const { getProductCredits } = useCredits();
  const showOutOfCredits = useOutOfCreditsPopup();
  const quotedBalance = useFollowingBalance(totalCredits);
  const [picked, setPicked] = useState<string[]>([]);
  const [isShort, setShort] = useState(false);
  const { data, isFetching, isLoadingError, refetch } = useApiQuery({
    queryKey: ['cotd-slots', listing_id],
    queryFn: ({ signal }) => fetchBookingSlots(listing_id, signal),
    ...ONE_VISIT,
  });

  const days = prepareSlotsToDisplay(data ?? {});
  const chosen = days.filter(({ date, booked }) => !booked && picked.includes(date)).map(({ date }) => date);
  const pricePerDay = isOnePackageUser ? requiredCredits : 1;
  const balance = isOnePackageUser ? quotedBalance : getProductCredits(CreditSlug.COTD);

  const selectBookingDate = (date: string) => {
    const isAdded = !chosen.includes(date);
    const isTooMuch = isAdded && (chosen.length + 1) * pricePerDay > balance;
    setShort(isTooMuch && isOnePackageUser);
    if (!isTooMuch) setPicked(isAdded ? [...chosen, date] : chosen.filter(other => other !== date));
    else if (!isOnePackageUser) showOutOfCredits();
  };

  const reload = () => {
    setPicked([]);
    void refetch();
  };

  const cost = chosen.length * pricePerDay;
  return {
    days,
    chosen,
    cost,
    balance,
    isShort,
    isLoading: isFetching,
    hasFailed: isLoadingError,
    selectBookingDate,
    reload,
  };
}

/** The quoted balance, until the account's own figures change: days that were booked here have been paid. */
function useFollowingBalance(quoted: number) {
  const { available } = balanceOf(usePackageInfo().credits);
  const [atOpening] = useState(available);
  return available === atOpening ? quoted : available;
}
