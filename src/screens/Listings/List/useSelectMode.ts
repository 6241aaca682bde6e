import { useAppDispatch } from '#/core/state/hooks';
import { setSelectActive } from '#/features/listings';

/** Turns select mode on or off. */
export function useSelectMode() {
  const dispatch = useAppDispatch();
  return function setSelectMode(isOn: boolean) {
    dispatch(setSelectActive(isOn));
  };
}
