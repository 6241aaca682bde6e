import { useAppDispatch } from '#/core/state/hooks';
import { setHideBottomTab } from '#/features/credits/creditSummaryState';
import { setSelectActive } from '#/features/listings';

/** Turns select mode on or off. The credit strip makes room for the select mode's own bar. */
export function useSelectMode() {
  const dispatch = useAppDispatch();
  return function setSelectMode(isOn: boolean) {
    dispatch(setSelectActive(isOn));
    dispatch(setHideBottomTab(isOn));
  };
}
